/*
 * Connects a channel's form to the mutation that saves it and closes the screen after a save. The
 * screen's key and the schedule's id together identify the form, so the forms of two schedules or
 * two channels are kept apart.
 */
import { formAbout } from '@/components/saving/formMemory';
import { useSavedForm } from '@/components/saving/useSavedForm';
import type {
  SCREEN_KEY_CHAT_CONSULTATION_CHANNEL,
  SCREEN_KEY_PHONE_CONSULTATION_CHANNEL,
  SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL,
} from '@/navigation/screens/schedules';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';

import { type ChannelChange, UPDATE_CHANNELS } from './requests';

interface ChannelForm<Values> {
  scheduleId: number;
  screenId:
    | typeof SCREEN_KEY_CHAT_CONSULTATION_CHANNEL
    | typeof SCREEN_KEY_PHONE_CONSULTATION_CHANNEL
    | typeof SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL;
  start: Values;
  /**
   * Called when sending, so it gets the submitted values; it may return several changes for one
   * form.
   */
  getChanges: (values: Values) => ChannelChange[];
}

/** Switches one way to reach the doctor, with what patients read about it. */
export function useChannelForm<Values extends { enabled: boolean }>(props: ChannelForm<Values>) {
  const { scheduleId, screenId, start, getChanges } = props;
  const { action: updateChannels } = useMutation(UPDATE_CHANNELS);
  const close = useCloseScreen();
  return useSavedForm({
    about: formAbout<Values>(screenId)(scheduleId),
    place: { screenId, params: { scheduleId } },
    start,
    onSaved: () => close(),
    // noteSent is called before the request starts, not after it has succeeded. The request is
    // awaited, so a rejection reaches useSavedForm.
    async send(values, { noteSent }) {
      noteSent();
      await updateChannels({ variables: { id: scheduleId, input: getChanges(values) } });
    },
  });
}
