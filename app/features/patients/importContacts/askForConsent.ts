/*
 * Puts the question about advertising into an alert with three buttons and passes a yes or no to
 * `goOn`.
 */
import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { showAlert } from '@/platform/alert';

/** Whether the chosen people may get advertising; nothing goes on without an answer. */
export const askForGDPRConsent = (goOn: (hasConsent: boolean) => void) =>
  showAlert(
    loc.t('import_patients_marketing_consent_popup_mobile_title'),
    loc.t('import_patients_marketing_consent_popup_mobile_descr'),
    [
      {
        text: loc.t('import_patients_marketing_consent_popup_mobile_cta_yes').trim(),
        onPress: () => goOn(true),
      },
      {
        text: loc.t('import_patients_marketing_consent_popup_mobile_cta_no'),
        style: 'destructive',
        // A refusal goes on as well: the people are imported, with false as their consent.
        onPress: () => goOn(false),
      },
      {
        text: loc.t('import_patients_marketing_consent_popup_mobile_cta_cancel'),
        style: 'cancel',
        // `goOn` isn't called here, so nothing is imported.
        onPress: () => trackEvent('patientsContactsImport', 'gdprCancelled'),
      },
    ],
  );
