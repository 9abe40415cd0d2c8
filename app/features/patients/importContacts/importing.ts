/*
 * Sends the given contacts to the server as one import and raises a shared flag for as long as it
 * runs. The function first asks for a facility, then runs the mutation, and ends in a toast for
 * success or failure. Whatever fails inside the try is told to the user and does not reject the
 * promise.
 */
import { getDefaultStore } from 'jotai';

import { trackEvent } from '@/analytics';
import { doctorAtom, rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { error, showToast, TOAST_POSITION } from '@/core/logger';
import { getStoreClient } from '@/store';
import { IMPORT_PATIENT_CONTACT } from '@/store/patients/mutations';
import { IMPORT_FOR } from '@/store/patients/queries';
import type { ContactsImport } from '@/store/patients/types';

/** An import goes on after its screen has closed; the patients tab shows it meanwhile. */
export const isImportingContactsAtom = doctorAtom(false);

/** Its end is told on whatever screen is open then. */
export async function triggerImportContacts(contacts: Omit<ContactsImport, 'facilityId'>) {
  const store = getDefaultStore();
  // Taken before the first await, so the later checks compare with the doctor who started the
  // import.
  const isSameDoctor = rememberDoctor();
  trackEvent('patientsContactsImport', 'importInitiated');
  store.set(isImportingContactsAtom, true);
  try {
    const client = await getStoreClient();
    const targets = await client.query({ query: IMPORT_FOR });
    // Of several targets the first counts; with none, null is sent.
    const input = { ...contacts, facilityId: targets.data?.importFor?.[0]?.facilityId ?? null };
    const { data } = await client.mutate({
      mutation: IMPORT_PATIENT_CONTACT,
      variables: { input },
    });
    const imported = data?.importedPatientContacts?.importedContacts;
    // An empty list passes and is told as 0; only a missing one counts as failure.
    if (!imported) throw new Error('The server names no imported contacts');
    if (!isSameDoctor()) return;
    const message = loc.t('import_contacts_audit_log_descr', { number: imported.length });
    // The start guide's sheet may stand below.
    showToast({ message, position: TOAST_POSITION.top });
  } catch {
    if (!isSameDoctor()) return;
    const about = loc.t('import_contacts_modal_cta_import');
    error({ message: loc.t('failed_meanwhile', { about }), asToast: true });
  } finally {
    // Runs after the early returns above as well.
    if (isSameDoctor()) store.set(isImportingContactsAtom, false);
  }
}
