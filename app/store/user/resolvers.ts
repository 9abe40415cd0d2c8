/*
 * Carries out `UPDATE_QV_WRAPPED_STATUS` by writing both flags through the same query that reads
 * them, so reader and writer agree on the field names.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';
import type { LocalState } from '@/core/localState/index';

import { GET_QV_WRAPPED_STATUS } from './queries';

/**
 * The first argument, the parent value, isn't needed for a root field.
 */
const updateQvWrappedStatus: LocalResolver<
  Partial<Pick<LocalState, 'hasQvWrapped' | 'qvWrappedShown'>>
> = (_, { hasQvWrapped, qvWrappedShown }, context) =>
  writeLocal(context, GET_QV_WRAPPED_STATUS, { hasQvWrapped, qvWrappedShown });

export const mutationResolvers = { updateQvWrappedStatus };
