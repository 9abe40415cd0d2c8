import { type LocalResolver, writeLocal } from '../clientOnly';
import type { LocalState } from '../localState';
import { GET_IMPORT_CONTACTS_DISMISS } from './localQueries';

const updateContactImportBanner: LocalResolver<Pick<LocalState, 'hideContactImportBanner'>> = (
  _,
  { hideContactImportBanner },
  context,
) => writeLocal(context, GET_IMPORT_CONTACTS_DISMISS, { hideContactImportBanner });

export const mutationResolvers = { updateContactImportBanner };
