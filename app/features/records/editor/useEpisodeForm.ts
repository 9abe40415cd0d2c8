import { useEffectEvent, useState } from 'react';
import { useWatch } from 'react-hook-form';

import type { Memory } from '@/components/saving/formLife';
import { useMemory } from '@/components/saving/formMemory';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { useOnMount } from '@/core/effects';
import { isNetworkError, messageOf, showToast, TOAST_DURATION } from '@/core/logger';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { describeKept } from '@/core/unsavedTexts';
import { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { onNetworkState } from '@/platform/networkState';
import type { CustomField } from '@/store/records/types';

import {
  type EditorPlace,
  type EpisodeValues,
  episodeText,
  getFieldKey,
  getFieldValues,
  type SentEpisode,
  withChanges,
} from './episodeText';
import { readWords } from './fieldWords';
import { saveEpisode } from './saveEpisode';
import type { OpenedEpisode } from './useOpenedEpisode';

const maybeArrived = ({ sent }: Memory<EpisodeValues, SentEpisode>) => sent !== undefined;

/** Holds what the doctor writes, over what was there, until the server has it. */
export function useEpisodeForm(place: EditorPlace, opened: OpenedEpisode) {
  const { record, customFields } = opened;
  const eventId = record?.eventId ?? place.eventId;
  const close = useCloseScreen();
  /** What the last save could not bring to the server, and whether only the connection was missing. */
  const [unsent, setUnsent] = useState<{ changes: object; canBeRepeated: boolean }>();

  const about = episodeText({ ...place, eventId });
  const isMaybeThere = useMemory(about, maybeArrived);

  const { form, ...saved } = useSavedForm<EpisodeValues, SentEpisode>({
    about,
    place: { screenId: SCREEN_KEY_EPISODE_CREATE, params: place },
    start: { services: record?.serviceIds ?? [], ...getFieldValues(customFields) },
    async send(_, attempt) {
      try {
        await saveEpisode(place, opened, attempt);
      } catch (failure) {
        const canBeRepeated = isNetworkError(messageOf(failure));
        setUnsent({ changes: getChanges(), canBeRepeated });
        throw failure;
      }
    },
    onSaved: () => close(),
  });
  const { save, isSaving, isRestored, getChanges } = saved;
  const submit = () => save(form.getValues());

  /** Not while the doctor goes on writing: the screen closes after a save. */
  const sendAgain = useEffectEvent(() => {
    if (unsent?.canBeRepeated && unsent.changes === getChanges()) submit();
  });
  /** Whoever has emptied one that may have arrived means another the next time: its services alone are none. */
  const giveUpEmptied = useEffectEvent(() => {
    const written = withChanges(customFields, getChanges());
    if (isMaybeThere && !isSaving && !written.some((field) => readWords(field, field.value))) {
      saved.discard();
    }
  });
  /** Who goes away would else take it for saved. */
  const tellUnsaved = useEffectEvent(() => {
    const isUnsaved = Object.keys(getChanges()).length > 0;
    if (!isUnsaved || isSaving || !getUserIsLoggedIn() || getIsAccessTokenExpired()) return;
    const message = describeKept();
    showToast({ message, type: 'warning', duration: TOAST_DURATION.SHORT });
  });
  useOnMount(() => {
    const stop = onNetworkState(({ isConnected }) => isConnected && sendAgain());
    return () => {
      stop();
      giveUpEmptied();
      tellUnsaved();
    };
  });

  return {
    form,
    /** As they were, each with what was written earlier and not saved. */
    startFields: useState(() => {
      const current = withChanges(customFields, getChanges());
      return customFields.map((field, index) => ({ field, value: current[index]?.value }));
    })[0],
    hasServices: useWatch({ control: form.control, name: 'services' }).length > 0,
    isMarked: (isRestored || unsent !== undefined) && !isSaving,
    write: (field: CustomField, value: unknown) => form.setValue(getFieldKey(field), value),
    submit,
    discard() {
      saved.discard();
      close();
    },
  };
}
