/*
 * Fills the wait while the contacts are read, with a spinner in the place of the picture.
 */
import { QvSpinner } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';

import { IllustratedMessage } from '../shared/IllustratedMessage';

export const SearchingContacts = () => (
  <IllustratedMessage
    picture={<QvSpinner full={false} />}
    title={loc.t('import_contacts_searching_contacts_title')}
    description={loc.t('import_contacts_searching_contacts_descr_1')}
  />
);
