import { useEffect, useEffectEvent, useState } from 'react';
import type { DefaultValues, FieldValues } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useOnMount } from '@/core/effects';
import { RefusedError } from '@/core/logger';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { hideToast } from '@/core/toastChannel';
import { useForm } from '@/design-system/forms/useForm';
import { onAppStateChange } from '@/platform/appState';

import { rememberSession, untilClosed } from '../sheets/openSheets';
import { type Attempt, makeAttempt } from './attempt';
import { hasChanges, isSending, leave, leaveSheet, NOTHING, startSave, type } from './formLife';
import { type FormKey, openMemory, useMemory } from './formMemory';
import { type FormPlace, setLockedForm, showForm, untilFree } from './formPlace';
import { tellFailedSave, Undecided } from './tellFailedSave';

interface SavedForm<Values, Sent, Result> {
  /** What it is about, made by `formAbout`. */
  about: FormKey<Values, Sent>;
  /** Where it opens again when its save has failed after the user had left it. */
  place: FormPlace;
  /** What it begins with. */
  start: Values;
  /** Of something new all is remembered as soon as anything is typed, also what the form has chosen itself. */
  isNew?: boolean;
  /** Of something new that was typed earlier and left, gives what can still be meant: a time may have passed. */
  renew?: (left: Partial<Values>) => Partial<Values>;
  validate?: (values: Values) => Record<string, string | undefined>;
  /** Brings it to the server. */
  send: (values: Values, attempt: Attempt<Values, Sent>) => Promise<Result>;
  /** Leads on from the form, wherever it is open by then. */
  onSaved: (result: Result) => void;
  /** Instead of what the server says. */
  failureText?: string;
}

interface Opening {
  path: string;
  leadOn: (result: never) => void;
}

const openings = new Set<Opening>();
const listOpenings = (path: string) => [...openings].filter((opening) => opening.path === path);

export const isFormOpen = <Values, Sent>({ path }: FormKey<Values, Sent>) =>
  listOpenings(path).length > 0;

/**
 * A form that loses nothing; `Form` draws it, and asks before something typed is lost. What it remembers goes by
 * what it is about, as `formLife.ts` says. Whoever opens it again finds what was typed; while it is being saved it
 * is locked, and closes once that has worked. When that fails, a form that was left meanwhile comes back.
 */
export function useSavedForm<Values extends FieldValues, Sent = unknown, Result = void>({
  about,
  place,
  start,
  isNew = false,
  renew = (left) => left,
  validate,
  send,
  onSaved,
  failureText,
}: SavedForm<Values, Sent, Result>) {
  const { path, isKept } = about;
  const [memory] = useState(() => openMemory(about));
  const [begin] = useState(() => ({ ...start }));
  const [restored] = useState(() => {
    const { state, changes } = memory.read();
    return isNew && state === 'typed' ? renew(changes) : changes;
  });
  const [isDone, setIsDone] = useState(false);
  const isSaving = useMemory(about, isSending) || isDone;
  const isChanged = useMemory(about, hasChanges);
  const form = useForm<Values>({
    defaultValues: { ...begin, ...restored } as DefaultValues<Values>,
    validate,
  });

  const note = (values: Values) => memory.take((known) => type(known, values, { begin, isNew }));
  const discard = () => memory.take(() => NOTHING);

  const noteValues = useEffectEvent(note);
  const leadOn = useEffectEvent((result: Result) => {
    setIsDone(true);
    onSaved(result);
  });
  useEffect(() => {
    const opening: Opening = { path, leadOn: (result) => leadOn(result) };
    openings.add(opening);
    const stops = [
      form.subscribe({
        formState: { values: true },
        callback: ({ values }) => noteValues(values),
      }),
      onAppStateChange(memory.flush),
    ];
    return () => {
      openings.delete(opening);
      for (const stop of stops) stop();
      if (listOpenings(path).length === 0) memory.take(leave);
      memory.flush();
    };
  }, [form.subscribe, memory, path]);

  useOnMount(() => {
    if (!('sheetId' in place)) return;
    const isSameSession = rememberSession();
    void untilClosed(place.sheetId).then(() => {
      if (isSameSession()) memory.take(leaveSheet);
    });
  });

  /** An editor of long texts may hand over its last words when the save is under way already. */
  const withLastWords = (values: Values) => ({ ...values, ...memory.read().changes });

  async function sendAll(values: Values): Promise<Result> {
    const { changes } = memory.read();
    const result = await makeAttempt(memory, (attempt) => send(values, attempt));
    const isAllSent = !isKept || memory.read().changes === changes;
    return isAllSent ? result : sendAll(withLastWords(values));
  }

  async function save(values: Values) {
    if (isDone || isSending(memory.read())) return;
    // What is typed from now on would not be saved.
    Keyboard.dismiss();
    // The failure of the last try is no news any more.
    hideToast();
    note(values);
    memory.take(startSave);
    const isSameSession = rememberSession();
    try {
      const result = await sendAll(values);
      discard();
      if (!memory.isSameDoctor()) return;
      for (const opening of listOpenings(path)) opening.leadOn(result as never);
    } catch (failure) {
      await tellFailure(failure, isSameSession, () => save(withLastWords(values)));
    }
  }

  async function tellFailure(
    failure: unknown,
    isSameSession: () => boolean,
    saveAgain: () => void,
  ) {
    const { isSameDoctor } = memory;
    const isOpen = () => isFormOpen(about);
    if (getIsAccessTokenExpired() && isSameDoctor()) return setLockedForm(place);
    if (failure instanceof Undecided && isOpen()) return failure.ask(saveAgain);
    if (isOpen()) return tellFailedSave(failure, failureText);
    // The server's words would seem to speak of what is open now.
    if (failure instanceof RefusedError) hideToast(failure.message);
    await untilFree(place);
    if (!isSameSession() || !isSameDoctor() || isOpen()) return;
    showForm(place);
    tellFailedSave(failure, failureText);
  }

  const saving = {
    isSaving,
    isUnsaved: isChanged && !isSaving && !isKept,
    hasChanges: () => hasChanges(memory.read()),
    save,
    discard,
    propose: (values: Partial<Values>) => void Object.assign(begin, values),
  };
  return {
    /** For `Form`, which saves it when it is submitted. */
    form: { ...form, saving },
    isSaving,
    /** Whether it has begun with what was typed earlier. */
    isRestored: Object.keys(restored).length > 0,
    getChanges: () => memory.read().changes,
    save,
    discard,
  };
}
