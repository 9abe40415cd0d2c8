/*
 * Asks for access to the device's contacts on mount, reads them and has the server sort out the
 * valid ones. The two returned states tell the page how far this has come.
 */
import { useState } from 'react';
import { askForContacts } from '@/core/askForContacts';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { readContacts } from '@/platform/contacts';
import { getStoreClient } from '@/store';
import { VALIDATE_IMPORT_PATIENT_CONTACT } from '@/store/patients/mutations';
import type { ImportedContact } from '@/store/patients/types';

/** Those of the device that can become patients; the server knows which. */
async function findContacts() {
  const client = await getStoreClient();
  const { data } = await client.mutate({
    mutation: VALIDATE_IMPORT_PATIENT_CONTACT,
    variables: { input: await readContacts() },
  });
  // A response without the list counts as no contacts.
  return data?.validPatientContacts ?? [];
}

export function useDeviceContacts() {
  const [isAllowed, setIsAllowed] = useState(false);
  // Undefined until the search has ended; an empty array means that it found none or failed.
  const [contacts, setContacts] = useState<readonly ImportedContact[]>();

  async function open() {
    const access = await askForContacts();
    if (access === 'denied') {
      const message = loc.t('import_contacts_modal_generic_permissions_descr');
      warn({ message, asToast: true });
    }
    if (access !== 'granted') return;
    // Set before the search, so that allowed without contacts means still searching.
    setIsAllowed(true);
    // Without any, the page offers to add patients by hand.
    setContacts(await findContacts().catch(() => []));
  }
  useOnMount(() => void open());

  return { isAllowed, contacts };
}
