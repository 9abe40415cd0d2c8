/*
 * Turns flags about what the user may open into the ordered rows of the account tab.
 * getSettingsRows writes the rows down in one array, each optional one behind its condition, and
 * then drops those whose condition was false. Nothing is opened while the rows are built: a row
 * carries an onPress that pushes its screen, or for logging out the callback passed in. No sorting
 * takes place, so a row's place in the array is its place in the result.
 */
import type { getFailed } from '@/components/fetched/FailedPart';
import { loc } from '@/core/localisation';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import {
  LIVE_AGENT_SCREEN_KEY,
  SCREEN_KEY_FEEDBACK,
  SCREEN_KEY_NOTIFICATIONS_CENTER,
  SCREEN_KEY_OPINIONS,
  SCREEN_KEY_PAYMENTS,
  SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY,
  SCREEN_KEY_VOICEMAIL,
} from '@/navigation/screens/account';
import { SCREEN_KEY_REFERRAL_PROGRAM } from '@/navigation/screens/growth';
import { SCREEN_KEY_IMPORT_CONTACTS } from '@/navigation/screens/patients';
import { SCREEN_KEY_SCHEDULES } from '@/navigation/screens/schedules';
import { SECURITY_SETTINGS_SCREEN_KEY } from '@/navigation/screens/security';
import { DEVELOPMENT_SCREEN } from '@/navigation/screens/shell';

export interface SettingsRow {
  /** Also its name for readers and tests. */
  testID: string;
  /**
   * A name from the icon set and not an element, so that a row stays plain data.
   */
  icon: QvIconName;
  title: string;
  onPress: () => void;
  /**
   * Set by the notifications centre and security rows; undefined in the others.
   */
  isNew?: boolean;
  /** Nobody knows whether the user may open it. */
  failed?: ReturnType<typeof getFailed>;
}

/** What the user may open from the account tab. */
export interface SettingsAccess {
  hasReferralProgram: boolean;
  hasReviews: boolean;
  hasPayments: boolean;
  /** The payment account isn't open yet. */
  hasPaymentsOnboarding: boolean;
  /**
   * Enough by itself to list the payments row, even when both payment flags are false; the row
   * then carries the failure along in its failed field.
   */
  failedPayments?: ReturnType<typeof getFailed>;
  hasVoicemail: boolean;
  hasFeedback: boolean;
  hasLiveAgent: boolean;
  hasContactsImport: boolean;
  hasNotificationsCenter: boolean;
  hasDeveloperOptions: boolean;
  hasSecurity: boolean;
  /**
   * Marks the row but doesn't list it: with hasNotificationsCenter false it has no effect. The
   * same goes for isSecurityNew and hasSecurity.
   */
  isNotificationsCenterNew: boolean;
  isSecurityNew: boolean;
}

/** The rows in their order; logging out comes last and is always there. */
export function getSettingsRows(access: SettingsAccess, onLogout: () => void): SettingsRow[] {
  // A condition that doesn't hold leaves false in the row's place, hence the union type. The
  // conditions have to be real booleans: undefined or an empty text would not equal false and
  // would get through the filter at the end. That is why failedPayments, an optional value, goes
  // through Boolean().
  const rows: (SettingsRow | false)[] = [
    {
      testID: 'schedules',
      icon: QvIcons.LocationsFacility,
      title: loc.t('mobile_back_to_address_list_title'),
      onPress: () => openScreenWithPush(SCREEN_KEY_SCHEDULES),
    },
    access.hasReferralProgram && {
      testID: 'referral-program',
      icon: QvIcons.SymbolsHandDiamond,
      title: loc.t('referral_program_title'),
      onPress: () => openScreenWithPush(SCREEN_KEY_REFERRAL_PROGRAM),
    },
    access.hasReviews && {
      testID: 'opinions',
      icon: QvIcons.ContentPopular,
      title: loc.t('qvw_opinions_heading'),
      onPress: () => openScreenWithPush(SCREEN_KEY_OPINIONS),
    },
    (access.hasPayments || access.hasPaymentsOnboarding || Boolean(access.failedPayments)) && {
      testID: 'payments',
      icon: QvIcons.SymbolsCreditCard,
      title: loc.t('mobile_main_menu_settings_payments'),
      failed: access.failedPayments,
      // Onboarding wins when both flags are true. When the row is there just because of a failure,
      // hasPaymentsOnboarding is false and the press leads to the payments screen.
      onPress: () =>
        openScreenWithPush(
          access.hasPaymentsOnboarding ? SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY : SCREEN_KEY_PAYMENTS,
        ),
    },
    access.hasVoicemail && {
      testID: 'voicemail',
      icon: QvIcons.ActionPhone,
      title: loc.t('voicemail_name'),
      onPress: () => openScreenWithPush(SCREEN_KEY_VOICEMAIL),
    },
    access.hasFeedback && {
      testID: 'feedback',
      icon: QvIcons.ContentMail,
      title: loc.t('mobile_main_menu_settings_send_feedback'),
      onPress: () => openScreenWithPush(SCREEN_KEY_FEEDBACK),
    },
    access.hasLiveAgent && {
      testID: 'liveAgent',
      icon: QvIcons.ContentChatOutline,
      title: loc.t('mobile_main_menu_settings_send_feedback'),
      onPress: () => openScreenWithPush(LIVE_AGENT_SCREEN_KEY),
    },
    access.hasContactsImport && {
      testID: 'importPatientContacts',
      icon: QvIcons.HumanPatients,
      title: loc.t('import_contacts_modal_cta_import'),
      onPress: () => openScreenWithPush(SCREEN_KEY_IMPORT_CONTACTS),
    },
    access.hasNotificationsCenter && {
      testID: 'notificationsCenter',
      icon: QvIcons.ActionNotifications,
      title: loc.t('app_for_doctors_notifications_section_title'),
      isNew: access.isNotificationsCenterNew,
      onPress: () => openScreenWithPush(SCREEN_KEY_NOTIFICATIONS_CENTER),
    },
    access.hasDeveloperOptions && {
      testID: 'settings-developer-options',
      icon: QvIcons.SymbolsTube,
      title: 'Developer options',
      onPress: () => openScreenWithPush(DEVELOPMENT_SCREEN),
    },
    access.hasSecurity && {
      testID: 'security',
      icon: QvIcons.ActionLock,
      title: loc.t('app_for_doctors_settings_security_main_title'),
      isNew: access.isSecurityNew,
      onPress: () => openScreenWithPush(SECURITY_SETTINGS_SCREEN_KEY),
    },
    {
      testID: 'logout',
      icon: QvIcons.ActionOut,
      title: loc.t('Salir_menu'),
      onPress: onLogout,
    },
  ];
  // Removes exactly the value false and keeps the order. With all flags off and no failure two
  // rows remain, schedules and logout. The comparison also lets TypeScript infer that no false is
  // left, which the return type needs; a filter by truthiness alone would not prove that.
  return rows.filter((row) => row !== false);
}
