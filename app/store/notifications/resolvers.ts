/*
 * Answers the `SET_DEVICE_TOKEN` mutation by writing the token to the local state.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';
import type { LocalState } from '@/core/localState/index';

import { GET_DEVICE_TOKEN } from './queries';

const setDeviceToken: LocalResolver<Pick<LocalState, 'deviceToken'>> = (
  _,
  { deviceToken },
  context,
) => writeLocal(context, GET_DEVICE_TOKEN, { deviceToken });

/**
 * The key has to equal the field's name in the mutation.
 */
export const mutationResolvers = { setDeviceToken };
