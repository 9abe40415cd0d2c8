/*
 * Stores the PKCE pair with the very query that reads it; a value that comes as undefined leaves
 * the stored one alone.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';
import type { LocalState } from '@/core/localState/index';

import { GET_PKCE_DATA } from './queries';

const setPkceData: LocalResolver<Pick<LocalState, 'pkceCodeVerifier' | 'pkceCodeChallenge'>> = (
  _,
  { pkceCodeVerifier, pkceCodeChallenge },
  context,
) => writeLocal(context, GET_PKCE_DATA, { pkceCodeVerifier, pkceCodeChallenge });

export const mutationResolvers = { setPkceData };
