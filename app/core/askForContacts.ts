import { requestContactsAccess } from '@/platform/contactsAccess';

import { loc } from './localisation';

/** Asks for the phone's address book, with the reason. */
export const askForContacts = () =>
  requestContactsAccess({
    title: loc.t('import_contacts_modal_generic_permissions_title'),
    message: loc.t('import_contacts_modal_generic_permissions_descr'),
    buttonPositive: loc.t('import_contacts_modal_generic_permissions_cta_allow'),
    buttonNegative: loc.t('import_contacts_modal_generic_permissions_cta_dont_allow'),
  });
