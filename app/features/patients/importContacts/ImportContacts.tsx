/*
 * Leads through the import of the phone's contacts. What `useDeviceContacts` reports decides the
 * page: the permission message, a spinner while the contacts are read, or the selection. From the
 * selection the people go to `handleImport`, which asks for consent first if the remote config
 * wants it, and then to `startImport`, which closes the screen before the work begins.
 */
import { trackEvent } from '@/analytics';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { showToast, TOAST_DURATION } from '@/core/logger';
import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_IMPORT_CONTACTS } from '@/navigation/screens/patients';
import { randomUUID } from '@/platform/crypto';
import type { ImportedContact } from '@/store/patients/types';

import { askForGDPRConsent } from './askForConsent';
import { ImportContactSelector } from './ImportContactSelector';
import { triggerImportContacts } from './importing';
import { PermissionPage } from './PermissionPage';
import { SearchingContacts } from './SearchingContacts';
import { useDeviceContacts } from './useDeviceContacts';

/** Lets the screen below come into view. */
const SHEET_DELAY = 1000;

/** People of the phone's address book become patients. */
export function ImportContacts({
  shouldShowDismissNotification = false,
  showImportContactsSheet = false,
}: ScreenParams[typeof SCREEN_KEY_IMPORT_CONTACTS]) {
  // `contacts` is missing until they are read. An empty list is truthy, so it reaches the
  // selector, which has its own message for it.
  const { isAllowed, contacts } = useDeviceContacts();
  const asksForConsent = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.showGDPRconsent);

  function close() {
    // Belongs to the header's close button alone; `startImport` closes the screen by itself, so a
    // started import isn't counted as dismissed.
    trackEvent('patientsContactsImport', 'importDismissed');
    popScreen();
    if (!shouldShowDismissNotification) return;
    showToast({
      message: loc.t('import_contacts_dismiss_toaster_settings'),
      toastDuration: TOAST_DURATION.NORMAL,
    });
  }

  // `subscribedCampaigns` stays undefined when the question wasn't asked, which differs from
  // false, the answer no.
  async function startImport(patients: ImportedContact[], subscribedCampaigns?: boolean) {
    popScreen();
    if (showImportContactsSheet) {
      // Delayed because the screen has only just begun to close.
      showBottomSheet({ sheetId: SHEETS_IDS.IMPORT_CONTACTS, delay: SHEET_DELAY });
    }
    await triggerImportContacts({
      patients,
      updateExistingPatients: true,
      subscribedCampaigns,
      uniqueId: randomUUID(),
    });
    // Reached only when the import call has settled without an error.
    trackEvent('patientsContactsImport', 'gdprAcceptance', {
      properties: { mkt_consent_accepted: subscribedCampaigns },
    });
  }

  function handleImport(patients: ImportedContact[]) {
    // The import starts in the callback, so cancelling the question leaves the selection open with
    // its ticks.
    if (asksForConsent) askForGDPRConsent((hasConsent) => startImport(patients, hasConsent));
    else startImport(patients);
  }

  return (
    <Background type="secondary" testID="import-contacts">
      <QvHeader
        size="md"
        safeArea
        onClose={close}
        renderContent={
          <QvText type={textTypes.body.medium} numberOfLines={1} accessibilityRole="header">
            {loc.t('import_contacts_modal_cta_import')}
          </QvText>
        }
      />
      {!isAllowed && <PermissionPage />}
      {isAllowed &&
        (contacts ? (
          <ImportContactSelector list={contacts} handleImport={handleImport} />
        ) : (
          <SearchingContacts />
        ))}
    </Background>
  );
}
