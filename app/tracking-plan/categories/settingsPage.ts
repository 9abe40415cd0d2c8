/*
 * Describes the events of the settings page: opening its sections, switching vouchers and the gdpr
 * feature on or off, and starting a data import. All but the last action are bare event names;
 * openImportData adds who acted and turns on ga.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The open prefix of many keys is missing from the event name: openServicesSettings gives
 * services_settings here but open_services_settings in SETTINGS_MENU. For openImportData,
 * is_doctor is false when a support employee acts as the doctor, so doctor_id alone doesn't tell
 * who did it.
 */
export default {
  name: 'INFORMATION_ARCHITECTURE_SETTINGS',
  description: 'The settings page of the practice-management application.',
  actions: {
    openServicesSettings: 'services_settings',
    openCalendarSettings: 'calendar_settings',
    openAgendaSettings: 'agenda_settings',
    openRoomSettings: 'room_settings',
    openNotificationSettings: 'notification_settings',
    openUserSettings: 'user_settings',
    openPermissionSettings: 'permission_settings',
    openAccountSettings: 'account_settings',
    openBillingSettings: 'billing_settings',
    configureExtraFeatures: 'extra_features',
    vouchersActivate: 'vouchers_activate',
    vouchersDeactivate: 'vouchers_deactivate',
    ehrSettings: 'ehr_settings',
    notesForPatients: 'notes_for_patients_settings',
    chatSettingsOpen: 'chat_settings_open',
    gdprActivateCta: 'gdpr_activate_cta',
    gdprFindOutMore: 'gdpr_find_out_more',
    gdprPopupActivate: 'gdpr_popup_activate',
    gdprConfigure: 'gdpr_configure',
    gdprDeactivateCta: 'gdpr_deactivate_cta',
    gdprPopupDeactivate: 'gdpr_popup_deactivate',
    bookingRulesOpened: 'booking_rules_opened',
    openImportData: {
      name: 'open_import_data',
      properties: {
        doctor_id: { type: 'number' },
        is_doctor: {
          type: 'boolean',
          description:
            'true when the doctor did it, false when a support employee acting as the doctor did',
        },
      },
      tools: { ga: true },
    },
  },
} satisfies TrackingCategoryDefinition;
