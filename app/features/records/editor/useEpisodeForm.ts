import { useEffectEvent, useState } from 'react';

import { useFormSave } from '@/components/saving/useFormSave';
import { useIsShown } from '@/components/saving/useIsShown';
import { useOnMount } from '@/core/effects';
import { isNetworkError, messageOf } from '@/core/logger';
import { popScreen } from '@/navigation';
import { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import { onAppStateChange } from '@/platform/appState';
import { onNetworkState } from '@/platform/networkState';
import { handleSaveEpisode } from '@/store/records/handleSaveEpisode';
import type { CustomField } from '@/store/records/types';

import { type EditorPlace, getFieldKey, openUnsavedText } from './unsavedText';
import type { OpenedEpisode } from './useOpenedEpisode';

/** Holds what the doctor writes, over what was there, until the server has it. */
export function useEpisodeForm(place: EditorPlace, { record, customFields }: OpenedEpisode) {
  const [unsaved] = useState(() => openUnsavedText(place));
  const [start] = useState(unsaved.read);
  const [serviceIds, setServiceIds] = useState(start?.serviceIds ?? record?.serviceIds ?? []);
  /** What the last save could not bring to the server, and whether only the connection was missing. */
  const [unsent, setUnsent] = useState<{ text: unknown; canBeRepeated: boolean }>();
  const { isSaving, save } = useFormSave();
  const isShown = useIsShown();

  function withChanges(field: CustomField): CustomField {
    const values = unsaved.read()?.values ?? {};
    const key = getFieldKey(field);
    return key in values ? { ...field, value: values[key] } : field;
  }

  async function send() {
    let id = record?.id;
    let sent: unknown;
    // What is typed while a save is under way goes with the next.
    do {
      sent = unsaved.read();
      id = await handleSaveEpisode({
        id,
        patientId: record?.patientId ?? place.patientId,
        eventId: record?.eventId ?? place.eventId,
        serviceIds: unsaved.read()?.serviceIds ?? serviceIds,
        customFields: customFields.map(withChanges),
      });
    } while (id && unsaved.read() !== sent);
    unsaved.drop();
    if (isShown()) popScreen();
  }

  async function sendOrMark() {
    try {
      await send();
    } catch (failure) {
      setUnsent({ text: unsaved.read(), canBeRepeated: isNetworkError(messageOf(failure)) });
      throw failure;
    }
  }

  const submit = () => save(sendOrMark, { screenId: SCREEN_KEY_EPISODE_CREATE, params: place });

  /** Not while the doctor goes on writing: the screen closes after a save. */
  const sendAgain = useEffectEvent(() => {
    if (unsent?.canBeRepeated && unsent.text === unsaved.read()) submit();
  });
  useOnMount(() => {
    const stops = [
      onAppStateChange(unsaved.flush),
      onNetworkState(({ isConnected }) => isConnected && sendAgain()),
    ];
    return () => {
      for (const stop of stops) stop();
      unsaved.flush();
    };
  });

  return {
    /** With what was written earlier and not saved. */
    startFields: useState(() => customFields.map(withChanges))[0],
    serviceIds,
    isSaving,
    isMarked: Boolean(start || unsent),
    chooseServices(ids: number[]) {
      setServiceIds(ids);
      unsaved.change({ serviceIds: ids });
    },
    write(field: CustomField, value: unknown) {
      const values = { ...unsaved.read()?.values, [getFieldKey(field)]: value };
      unsaved.change({ values });
    },
    submit,
    discard() {
      unsaved.drop();
      popScreen();
    },
  };
}
