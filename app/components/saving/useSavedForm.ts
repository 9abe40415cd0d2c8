import { equal } from '@wry/equality';
import { useEffect, useEffectEvent, useState } from 'react';
import type { DefaultValues, FieldValues } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useOnMount } from '@/core/effects';
import { isRefusal, RefusedError } from '@/core/logger';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { hideToast } from '@/core/toastChannel';
import { within } from '@/core/utils/within';
import { useForm } from '@/design-system/forms/useForm';
import { onAppStateChange } from '@/platform/appState';
import { NETWORK_REQUEST_FAILED } from '@/platform/http';

import { rememberSession, untilClosed } from '../sheets/openSheets';
import {
  type FormKey,
  hasChanges,
  isSameValue,
  type Memory,
  openMemory,
  useIsBeingSaved,
  useMemory,
} from './formMemory';
import { type FormPlace, setLockedForm, showForm, untilFree } from './formPlace';
import { tellFailedSave, Undecided } from './tellFailedSave';

/** In ms. The next try looks whether the first one has arrived. */
const LONGEST_SAVE = 60_000;

export interface Changes<Values> extends Pick<Memory<Values>, 'changes' | 'before' | 'tried'> {
  /** The user has agreed to replace what the record holds now. */
  accept: (newest: Partial<Values>) => void;
}

export interface Attempt<Values, Sent = unknown> extends Changes<Values> {
  /** Of an earlier try: it may have arrived, since no answer came. */
  sent?: Sent;
  /** Before something new is sent: the next try gets it as `sent`, unless the server has refused it. */
  noteSent: (sent: Sent) => void;
}

interface SavedForm<Values, Sent, Result> {
  /** What it is about, made by `formAbout`. */
  about: FormKey<Values, Sent>;
  /** Where it opens again when its save has failed after the user had left it. */
  place: FormPlace;
  /** What it begins with. */
  start: Values;
  /** Of something new all is remembered as soon as anything is typed, also what the form has chosen itself. */
  isNew?: boolean;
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
 * what it is about, so that whoever opens it again finds it in one of three states:
 * - typed: as it was left;
 * - being saved: locked, and closed once that has worked;
 * - failed: as it was sent, to be tried again. A form that was left meanwhile comes back.
 */
export function useSavedForm<Values extends FieldValues, Sent = unknown, Result = void>({
  about,
  place,
  start,
  isNew = false,
  validate,
  send,
  onSaved,
  failureText,
}: SavedForm<Values, Sent, Result>) {
  const { path, isKept } = about;
  const [memory] = useState(() => openMemory(about));
  const [begin] = useState(() => ({ ...start }));
  const [restored] = useState(() => memory.read().changes);
  const [isDone, setIsDone] = useState(false);
  const isSaving = useIsBeingSaved(path) || isDone;
  const isChanged = useMemory(about, hasChanges);
  const form = useForm<Values>({
    defaultValues: { ...begin, ...restored } as DefaultValues<Values>,
    validate,
  });

  function note(values: Values) {
    const known = memory.read();
    // What a failed save may have changed there is a change too when it is put back here.
    const names = Object.keys(values).filter(
      (name) => name in (known.tried ?? {}) || !isSameValue(values[name], begin[name]),
    );
    const kept = isNew && names.length > 0 ? Object.keys(values) : names;
    const changes = Object.fromEntries(kept.map((name) => [name, values[name]]));
    if (equal(changes, known.changes)) return;
    const before = names.map((name) => [
      name,
      name in known.changes ? known.before[name] : begin[name],
    ]);
    memory.note({ changes, before: Object.fromEntries(before) } as Partial<Memory<Values, Sent>>);
  }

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
      memory.flush();
    };
  }, [form.subscribe, memory, path]);

  /**
   * Who closes a sheet after a failed save sees in the calendar what has become of it, and means something new
   * the next time. A screen asks before it closes.
   */
  useOnMount(() => {
    if (!('sheetId' in place)) return;
    const isSameSession = rememberSession();
    void untilClosed(place.sheetId).then(() => {
      if (isSameSession() && memory.hasFailed()) memory.forget();
    });
  });

  async function sendOnce(values: Values) {
    let isOver = false;
    const known = memory.read();
    const attempt: Attempt<Values, Sent> = {
      ...known,
      noteSent(sent) {
        // The user has been told of a failure, and may have tried again.
        if (isOver) throw new Error(NETWORK_REQUEST_FAILED);
        memory.note({ sent });
        // The app may end before the server answers.
        memory.flush();
      },
      accept: (newest) => memory.note({ before: { ...memory.read().before, ...newest } }),
    };
    memory.note({ tried: known.changes });
    try {
      return await within(LONGEST_SAVE, send(values, attempt), NETWORK_REQUEST_FAILED);
    } catch (failure) {
      if (isRefusal(failure)) memory.note({ sent: known.sent, tried: known.tried });
      throw failure;
    } finally {
      isOver = true;
    }
  }

  /** An editor of long texts may hand over its last words when the save is under way already. */
  async function sendAll(values: Values): Promise<Result> {
    const { changes } = memory.read();
    const result = await sendOnce(values);
    const isAllSent = !isKept || memory.read().changes === changes;
    return isAllSent ? result : sendAll({ ...values, ...memory.read().changes });
  }

  async function save(values: Values) {
    if (isDone || !memory.startSave()) return;
    // What is typed from now on would not be saved.
    Keyboard.dismiss();
    // The failure of the last try is no news any more.
    hideToast();
    note(values);
    const isSameSession = rememberSession();
    try {
      const result = await sendAll(values);
      memory.forget();
      if (!memory.isSameDoctor()) return;
      for (const opening of listOpenings(path)) opening.leadOn(result as never);
    } catch (failure) {
      memory.noteFailure();
      await tellFailure(failure, isSameSession, () => save(values));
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
    discard: memory.forget,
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
    discard: memory.forget,
  };
}
