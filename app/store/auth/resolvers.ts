import { type LocalResolver, writeLocal } from '../clientOnly';
import type { LocalState } from '../localState';
import { GET_PKCE_DATA } from './queries';

const setPkceData: LocalResolver<Pick<LocalState, 'pkceCodeVerifier' | 'pkceCodeChallenge'>> = (
  _,
  { pkceCodeVerifier, pkceCodeChallenge },
  context,
) => writeLocal(context, GET_PKCE_DATA, { pkceCodeVerifier, pkceCodeChallenge });

export const mutationResolvers = { setPkceData };
