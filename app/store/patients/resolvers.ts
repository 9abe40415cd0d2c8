/*
 * Answers the `DISMISS_IMPORT_BANNER` mutation by writing the flag where
 * `GET_IMPORT_CONTACTS_DISMISS` reads it.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';
import type { LocalState } from '@/core/localState/index';

import { GET_IMPORT_CONTACTS_DISMISS } from './localQueries';

const updateContactImportBanner: LocalResolver<Pick<LocalState, 'hideContactImportBanner'>> = (
  _,
  { hideContactImportBanner },
  context,
) => writeLocal(context, GET_IMPORT_CONTACTS_DISMISS, { hideContactImportBanner });

/**
 * Apollo finds the resolver by this key, so it must equal the mutation's field.
 */
export const mutationResolvers = { updateContactImportBanner };
