/**
 * Lists the toggles that the app can ask for, each as a server key with a fallback value. Callers
 * pass a whole entry rather than a text, so the key and its default travel together. The query
 * module reads all entries once at load to build its request, and later picks a value from the
 * answer by the entry's key.
 */
export interface FeatureToggle {
  /** Its name on the server. */
  key: string;
  /**
   * Used when the answer is missing or holds no value for the key.
   */
  defaultValue: boolean;
}

/**
 * Each toggle built here reads false until the server says otherwise. The key may differ from the
 * property name: isChatChannelRefreshEnabled asks for "ChatChannelRefresh". Renaming a property
 * therefore touches only the app's code, while changing a key changes what the server is asked.
 */
const toggle = (key: string): FeatureToggle => ({ key, defaultValue: false });

/** The order is that of the request, which names them all. */
export const UNLEASH_REGISTRY = {
  PaymentNotification: toggle('PaymentNotification'),
  VideoConsultations: toggle('VideoConsultations'),
  DisplayPatientFiles: toggle('DisplayPatientFiles'),
  DisplayEhr: toggle('DisplayEhr'),
  TestNuvoMobile: toggle('TestNuvoMobile'),
  showAddServiceButton: toggle('showAddServiceButton'),
  BookingRulesQuestions: toggle('BookingRulesQuestions'),
  SendCheckInThroughChat: toggle('SendCheckInThroughChat'),
  UseMobileEditExceptionsV2: toggle('UseMobileEditExceptionsV2'),
  ChatInputDisabled: toggle('ChatInputDisabled'),
  ChatUseProviderIdInConversationList: toggle('ChatUseProviderIdInConversationList'),
  isContactImportEnabled: toggle('isContactImportEnabled'),
  isChatChannelRefreshEnabled: toggle('ChatChannelRefresh'),
  ShowServiceScheduleSettingsByInsurance: toggle('ShowServiceScheduleSettingsByInsurance'),
  PricingPackagingActivation: toggle('PricingPackagingActivation'),
  WorkperiodsEditDisabled: toggle('WorkperiodsEditDisabled'),
  UseGetAppointmentsV2: toggle('UseGetAppointmentsV2'),
  KelvoraWrapped: toggle('KelvoraWrapped'),
  TierPricingUsePackageApp: toggle('TierPricingUsePackageApp'),
  TierPricingShowUpselling: toggle('TierPricingShowUpselling'),
  HideFreeDoctorClinicsEHR: toggle('hideFreeDoctorClinicsEHR'),
  ShowPatientCanReplyToChatToggle: toggle('ShowPatientCanReplyToChatToggle'),
  ShowRequestFeature: toggle('ShowRequestFeature'),
  TelemedicineUsesPackageApp: toggle('TelemedicineUsesPackageApp'),
  IsMobilePaymentsOnboardingEnabled: toggle('IsMobilePaymentsOnboardingEnabled'),
  PatientCheckinSaasV2: toggle('PatientCheckinSaasV2'),
  OnlineBookingDAPP: toggle('OnlineBookingDAPP'),
  DoctorIntegratedWithQvPhone: toggle('DoctorIntegratedWithQvPhone'),
  ShouldShowSecurityFeatureDapp: toggle('ShouldShowSecurityFeatureDapp'),
};
