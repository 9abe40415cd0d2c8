/*
 * Sends what the composer holds to one patient and hands out what is on its way. A press on send
 * takes the entries from the unsent store and queues each by its id; at its turn it is delivered
 * as text or file, then finished in the store or given back. Once a chat is there, entries left
 * behind are given back too, and the text is compared with the messages that have arrived.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { hideToast } from '@/core/toastChannel';
import { oneWindowAtATime } from '@/platform/otherWindows';

import { type Attachment, type Outgoing, useUnsentTo } from '../../unsent';
import { withoutArrived } from '../session/arrivals';
import type { ChatMessage } from '../session/chatMessage';
import type { QvChat } from '../session/QvChat';
import { sendText } from './sendText';
import { tellSender, UNSENT } from './tellSender';
import { toMessage } from './toMessage';

const lastOf = new Map<string, Promise<void>>();

/** One after the other, also when another window sends or the conversation was closed and opened again. */
function inTurn(queue: string, work: () => Promise<void>) {
  // Each turn hangs on the one before, so a rejected turn would reject all that follow in its
  // queue. The work has to catch its own failures, as both deliver functions do.
  const turn = (lastOf.get(queue) ?? Promise.resolve()).then(() => oneWindowAtATime(queue, work));
  lastOf.set(queue, turn);
  return turn;
}

interface Sending {
  patientId: number;
  patientName: string;
  /**
   * Nothing is settled without it. Sending doesn't wait for it but asks getChat.
   */
  chat?: QvChat;
  getChat: () => Promise<QvChat>;
  messages: ChatMessage[];
  addMessages: (messages: ChatMessage[]) => void;
}

export function useSending({
  patientId,
  patientName,
  chat,
  getChat,
  messages,
  addMessages,
}: Sending) {
  const unsent = useUnsentTo(patientId);
  const { outgoing } = useAtomValue(unsent.atom);
  const [hasSent, setHasSent] = useState(false);

  const tellUnsent = (wasPartSent: boolean, error: unknown) =>
    tellSender({
      id: UNSENT,
      patientName,
      message: loc.t(
        wasPartSent
          ? 'chat_error_message_cannot_send_part_of_message'
          : 'chat_error_message_cannot_send_message',
      ),
      data: { wasMessageSentInChunks: wasPartSent, errors: [error] },
    });

  function giveBack(id: number) {
    // The callers warn only on a truthy answer. After a logout the entry is marked instead, and
    // settle finds it by that mark.
    if (getUserIsLoggedIn()) return unsent.giveBack(id);
    // Nobody may read here whose it was: the conversation tells it when it opens again.
    unsent.note(id, { isLeft: true });
    return false;
  }

  async function deliverText(taken: Outgoing) {
    let wasPartSent = false;
    try {
      await sendText(await getChat(), taken, (left, arrived) => {
        // The text left gets shorter only by what has arrived. With two pieces, it is the second
        // alone once the first is there; if the second then fails, the warning speaks of a part.
        wasPartSent ||= left.text !== taken.text;
        addMessages(arrived);
        unsent.note(taken.id, left);
      });
      unsent.finish(taken.id);
      hideToast(UNSENT);
    } catch (failure) {
      if (giveBack(taken.id)) tellUnsent(wasPartSent, failure);
    }
  }

  async function deliverFile({ id }: Outgoing, file: Attachment) {
    // Kept with the file in the store, so that a later try can pass it on to sendFile.
    const noteSince = (since: number) => unsent.note(id, { file: { ...file, since } });
    try {
      const session = await getChat();
      addMessages([await session.sendFile(file, { since: file.since, noteSince })]);
      unsent.finish(id);
    } catch (failure) {
      if (!giveBack(id)) return;
      tellSender({
        patientName,
        message: loc.t('attach_files_error_message_generic'),
        data: { errors: [failure] },
      });
    }
  }

  /** What is in the composer. */
  function send() {
    const taken = unsent.take();
    // One file among them puts all that was taken in the file queue, a text too, which keeps their
    // order. Text alone has its own queue and doesn't wait behind files here.
    const kind = taken.some(({ file }) => file) ? 'file' : 'text';
    trackEvent('patientsChat', 'sendMessage', { label: kind });
    for (const { id } of taken) {
      const turn = inTurn(`${unsent.path}/${kind}`, async () => {
        const found = unsent.find(id);
        // It may have come back with the text before it.
        if (!found) return;
        await (found.file ? deliverFile(found, found.file) : deliverText(found));
        setHasSent(true);
      });
      // The deliver functions ask for the chat themselves and deal with its failure. Without the
      // empty handler the same failure would also surface here as an unhandled rejection.
      getChat().then(
        (session) => session.stayFor(turn),
        () => undefined,
      );
    }
  }

  /** What the end of the app has left, and what has arrived after all. */
  const settle = useEffectEvent(async () => {
    const left = unsent.read().outgoing.filter(({ isLeft }) => isLeft);
    for (const { id } of left) unsent.giveBack(id);
    // Read only after the giving back, which may have changed the text.
    const { text, tried } = unsent.read();
    const rest = withoutArrived({ text, tried }, messages);
    if (tried && !rest.tried) {
      unsent.change({ text: rest.text, tried: undefined });
      hideToast(UNSENT);
    }
    // This runs again whenever the messages change. Without the check for left entries, a text
    // that is merely being typed would raise the warning.
    if (left.length && rest.text) tellUnsent(false, 'The app has ended');
  });
  useEffect(() => {
    // What seems left may be on its way from another window.
    if (chat && messages) void oneWindowAtATime(`${unsent.path}/text`, () => settle());
  }, [chat, messages, unsent]);

  const shown = outgoing.filter(({ isLeft }) => !isLeft);
  return { outgoing: shown.map(toMessage), hasSent, send };
}
