import { useEffectEvent, useState } from 'react';

import { useFormSave } from '@/components/saving/useFormSave';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { isNetworkError, messageOf, warn } from '@/core/logger';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { onAppStateChange } from '@/platform/appState';
import { onNetworkState } from '@/platform/networkState';
import type { CustomField } from '@/store/records/types';

import { saveEpisode } from './saveEpisode';
import { NOT_SAVED } from './UnsavedMark';
import {
  type EditorPlace,
  getFieldKey,
  openUnsavedEpisode,
  SERVICES,
  withChanges,
} from './unsavedEpisode';
import type { OpenedEpisode } from './useOpenedEpisode';

/** Holds what the doctor writes, over what was there, until the server has it. */
export function useEpisodeForm(place: EditorPlace, opened: OpenedEpisode) {
  const { record, customFields } = opened;
  const [unsaved] = useState(() =>
    openUnsavedEpisode({ ...place, eventId: record?.eventId ?? place.eventId }),
  );
  const [start] = useState(() => unsaved.read().values);
  const [serviceIds, setServiceIds] = useState(
    () => (start[SERVICES] ?? record?.serviceIds ?? []) as number[],
  );
  /** What the last save could not bring to the server, and whether only the connection was missing. */
  const [unsent, setUnsent] = useState<{ values: object; canBeRepeated: boolean }>();
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  async function send() {
    let sent: object;
    try {
      // What is typed while a save is under way goes with the next.
      do {
        sent = unsaved.read().values;
        await saveEpisode(place, opened, unsaved);
      } while (unsaved.read().values !== sent);
    } catch (failure) {
      const { values } = unsaved.read();
      setUnsent({ values, canBeRepeated: isNetworkError(messageOf(failure)) });
      throw failure;
    }
    unsaved.drop();
    close();
  }

  const submit = () => save(send, { screenId: SCREEN_KEY_EPISODE_CREATE, params: place });

  /** Not while the doctor goes on writing: the screen closes after a save. */
  const sendAgain = useEffectEvent(() => {
    if (unsent?.canBeRepeated && unsent.values === unsaved.read().values) submit();
  });
  /** Who goes away would else take it for saved. */
  const tellUnsaved = useEffectEvent(() => {
    const isUnsaved = Object.keys(unsaved.read().values).length > 0;
    if (!isUnsaved || isSaving || !getUserIsLoggedIn() || getIsAccessTokenExpired()) return;
    warn({ message: loc.t(NOT_SAVED).trim(), asToast: true });
  });
  useOnMount(() => {
    const stops = [
      onAppStateChange(unsaved.flush),
      onNetworkState(({ isConnected }) => isConnected && sendAgain()),
    ];
    return () => {
      for (const stop of stops) stop();
      unsaved.flush();
      tellUnsaved();
    };
  });

  return {
    /** With what was written earlier and not saved. */
    startFields: useState(() => withChanges(customFields, start))[0],
    serviceIds,
    isSaving,
    isMarked: Object.keys(start).length > 0 || unsent !== undefined,
    chooseServices(ids: number[]) {
      setServiceIds(ids);
      unsaved.change(SERVICES, ids, record?.serviceIds);
    },
    write: (field: CustomField, value: unknown) =>
      unsaved.change(getFieldKey(field), value, field.value),
    submit,
    discard() {
      unsaved.drop();
      close();
    },
  };
}
