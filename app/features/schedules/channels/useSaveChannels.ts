/*
 * Sends a list of channel changes for one schedule as the task of `saveAndLeave`, which also
 * receives the form and supplies the `isSaving` flag handed back to the caller.
 */
import type { FormPlace } from '@/components/saving/formPlace';
import { useMutation } from '@/store';

import { useSaveAndLeave } from '../useSaveAndLeave';
import { type ChannelChange, UPDATE_CHANNELS } from './requests';

export function useSaveChannels(scheduleId: number) {
  const { action: updateChannels } = useMutation(UPDATE_CHANNELS);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const saveChannels = (input: ChannelChange[], form: FormPlace) =>
    saveAndLeave(() => updateChannels({ variables: { id: scheduleId, input } }), form);
  return { isSaving, saveChannels };
}
