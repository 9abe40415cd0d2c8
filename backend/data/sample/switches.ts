/*
 * Holds three independent sets of sample settings as plain constants. Toggles are listed just by
 * the names of those that are on, extra features carry their own `isActivated`, and the remote
 * configuration maps names to texts. Nothing here depends on the clock.
 */
import type { ExtraFeature } from '../types';

/** The toggles that are on; the rest of what the app asks for is off. */
export const featuresOn = [
  'PaymentNotification',
  'VideoConsultations',
  'DisplayPatientFiles',
  'DisplayEhr',
  'showAddServiceButton',
  'BookingRulesQuestions',
  'UseMobileEditExceptionsV2',
  'ChatUseProviderIdInConversationList',
  'isContactImportEnabled',
  'KelvoraWrapped',
  'ShowPatientCanReplyToChatToggle',
  'IsMobilePaymentsOnboardingEnabled',
  'OnlineBookingDAPP',
  'ShouldShowSecurityFeatureDapp',
];

/**
 * Quotes is the one feature that is off, so both states occur. The ids must differ, because the
 * data keep these records by id.
 */
export const extraFeatures: ExtraFeature[] = [
  {
    id: 'zovidud-ezavora',
    name: 'AI assistant',
    description: 'Writes the notes of a visit',
    isActivated: true,
  },
  {
    id: 'checkin',
    name: 'Check-in',
    description: 'Patients fill in their data before the visit',
    isActivated: true,
  },
  {
    id: 'voucher',
    name: 'Vouchers',
    description: 'Sell several visits at once',
    isActivated: true,
  },
  {
    id: 'quotes',
    name: 'Quotes',
    description: 'Send estimates to patients',
    isActivated: false,
  },
];

/**
 * Even flags are texts, and 'false' is truthy in JavaScript, so a value has to be compared or
 * parsed before it is tested. Two values are JSON inside a text.
 */
export const remoteConfig: Record<string, string> = {
  showUpgradeWall: 'false',
  showGDPRconsent: 'true',
  showRatingPanel: 'true',
  showVirtualSecretary: 'true',
  hasUnleashFeatureTogglesEnabled: 'true',
  isOnlinePaymentAuto: 'false',
  isVideoSessionWebViewEnabled: 'true',
  isFeedbackEnabled: 'true',
  // Its row has the same name as the feedback's: a practice has one of the two.
  isLiveAgentEnabled: 'false',
  hasPaymentsNoShowProtection: 'true',
  opinionsConfigurations: '{"isActivated":true,"isNewFeature":false}',
  canUseReferralProgram: 'true',
  isEditingAddressEnabled: 'true',
  dataDogConfig: '{"isEnabled":false}',
};
