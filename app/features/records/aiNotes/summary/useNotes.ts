/*
 * Hands a screen the notes text and the two ways to be done with it. The object from `openNotes`
 * holds the text itself; React state holds only what the editor starts from and whether the text
 * is empty, so typing leaves `start` alone. Each change goes to `notes.change`, which saves after
 * a pause, and a save is also asked for on mount, on a change of app state and on leaving. Both
 * endings go through `finish`, which waits for the action before it closes the screen.
 */
import { useState } from 'react';

import { trackEvent } from '@/analytics';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { logErrorFromException, showToast, warn } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { showAlert } from '@/platform/alert';
import { onAppStateChange } from '@/platform/appState';
import type { AiNote } from '@/store/records/types';

import { type EpisodePlace, readEpisode } from '../../episodeChanges';
import { openNotes } from './notesText';

const TOAST_DURATION = 3000;

/** Edits finished notes, until they are in the episode or deleted. */
export function useNotes(place: EpisodePlace, note?: AiNote) {
  // Made in a state initialiser so that renders share one text and one timer; a later `place` or
  // `note` is not taken up. The callback may name setters declared further down, as it is called
  // only while a save or deletion runs.
  const [notes] = useState(() =>
    openNotes(place, note, (html) => {
      setStart(html);
      setIsEmpty(false);
      warn({ message: loc.t('ai_notes_newer_elsewhere'), asToast: true });
    }),
  );
  const [start, setStart] = useState(notes.getText);
  const [isEmpty, setIsEmpty] = useState(!notes.getText());
  const { isRunning, run } = useOneAtATime();
  const close = useCloseScreen();

  useOnMount(() => {
    // What an earlier visit could not save.
    notes.save();
    // Can be asked for at any time: `save` does nothing while the text equals what was saved, or
    // once the notes are removed.
    const stop = onAppStateChange(notes.save);
    return () => {
      stop();
      notes.save();
    };
  });

  const finish = (action: () => Promise<void>, message: string, errorMessageOrigin: string) =>
    run(
      async () => {
        // If this throws, the closing and the success toast are skipped. The reading after it may
        // fail without harm, since the action is already done.
        await action();
        // The screens below show the episode as it is now.
        await readEpisode(place).catch(() => undefined);
        close();
        showToast({ message, type: 'success', toastDuration: TOAST_DURATION });
      },
      (failure) => {
        tellNetworkFailure(failure);
        logErrorFromException({ errorFromExceptionValue: failure, errorMessageOrigin });
      },
    );

  function addToEpisode() {
    trackEvent('dappAIAssistant', 'addToEpisode');
    const message = loc.t('ai_assistant_in_doctors_app_ai_notes_toast_ok');
    void finish(notes.addToEpisode, message, 'ADD_AI_NOTES_TO_EPISODE_ERROR');
  }

  function remove() {
    trackEvent('dappAIAssistant', 'deleteSummary');
    const message = loc.t('ai_assistant_in_doctors_app_ai_notes_delete_toast_ok');
    void finish(notes.remove, message, 'REMOVE_AI_NOTES_ERROR');
  }

  const askToRemove = () =>
    showAlert(
      loc.t('ai_assistant_in_doctors_app_patient_section_delete_title'),
      loc.t('ai_assistant_in_doctors_app_patient_section_delete_desc'),
      [
        {
          text: loc.t('ai_assistant_in_doctors_app_patient_section_delete_cta2'),
          style: 'cancel',
        },
        {
          text: loc.t('ai_assistant_in_doctors_app_patient_section_delete_cta1'),
          style: 'destructive',
          onPress: remove,
        },
      ],
    );

  return {
    /** What the editor begins with, or goes on with after a change elsewhere. */
    start,
    change(html: string) {
      notes.change(html);
      // Only the empty string counts as empty; markup without words, such as `<p></p>`, does not.
      setIsEmpty(!html);
    },
    isEmpty,
    isFinishing: isRunning,
    addToEpisode,
    askToRemove,
  };
}
