/*
 * Opens a chat session for one patient's channel and turns what it reports into React state. The
 * token is asked for on mount, and the effect connects once a channel url is known. The first
 * page, the listener's messages, older pages and those added by the screen all flow into one list
 * through the merges of thread.ts. Beside the state runs a promise: getChat waits on it until
 * open() resolves it, or until failed attempts or the end of the screen reject it.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { useOnChange, useOnMount } from '@/core/effects';
import { openChannel } from '@/platform/chatService';
import { getStoreClient } from '@/store';
import { isUnleashFeatureToggleActive, UNLEASH_REGISTRY } from '@/store/featureToggles';

import { shareConversation } from '../../shared/openConversations';
import { GET_SESSION_TOKEN } from '../requests/queries';
import type { ChatMessage } from './chatMessage';
import { logNotDecryptedMessages } from './logNotDecryptedMessages';
import { type ChatState, QvChat } from './QvChat';
import { recallMessages, rememberMessages } from './rememberedMessages';
import { getServiceHosts } from './serviceHosts';
import { mergeMessages, replaceMessage, startThread } from './thread';
import type { Conversation } from './useConversation';

const ATTEMPTS = 3;
const BETWEEN_ATTEMPTS = 2000;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

async function fetchAccessToken(): Promise<string> {
  const client = await getStoreClient();
  const { data } = await client.query({ query: GET_SESSION_TOKEN, fetchPolicy: 'no-cache' });
  return data?.getSessionToken?.sessionToken ?? '';
}

/** What happens before the session stands can wait for it. */
function createReadiness() {
  // The executor of a promise runs at once, so these empty functions are replaced before the
  // return.
  let settle = { resolve: (_: QvChat) => {}, reject: (_: unknown) => {} };
  const ready = new Promise<QvChat>((resolve, reject) => {
    settle = { resolve, reject };
  });
  // Without a handler, a rejection that nobody waits for would be reported as unhandled. Those who
  // do await ready still get the error.
  ready.catch(() => undefined);
  return { ready, ...settle };
}

/** Keeps a conversation live for as long as the screen is there. */
export function useChatSession(patientId: number, conversation: Conversation | undefined) {
  const [chat, setChat] = useState<QvChat>();
  // Handed over uncalled, so that React makes one promise for the first render and not another on
  // each.
  const [{ ready, resolve, reject }, setReadiness] = useState(createReadiness);
  const [messages, setMessages] = useState(() => recallMessages(patientId));
  const [state, setState] = useState<ChatState>({
    canSendMessages: true,
    readAt: 0,
    reconnections: 0,
  });
  const [failures, setFailures] = useState<unknown[]>();
  // Holds the early token until it is first used; undefined means that the next one has to be
  // fetched.
  const firstToken = useRef<Promise<string>>(undefined);

  useOnMount(() => {
    // Asked for beside the conversation instead of after it.
    firstToken.current = fetchAccessToken();
    firstToken.current.catch(() => undefined);
  });
  // Also runs when a new readiness brings a new reject. The old promise is settled by then, and
  // rejecting it again does nothing.
  useEffect(() => () => reject(new Error('The screen has gone')), [reject]);

  useOnChange(messages, () => {
    // The cleanup below empties the list; storing that would wipe what the next visit is to
    // recall.
    if (messages.length) rememberMessages(patientId, messages);
  });

  const { channelUrl = '', userId = '' } = conversation ?? {};
  useEffect(() => {
    if (!channelUrl) return;
    let session: QvChat | undefined;
    // Belongs to this run of the effect alone. Cleanup can't stop a pending await, so the code
    // after each one looks here before it touches state.
    let isGone = false;
    const listener = {
      onMessages(added: ChatMessage[]) {
        logNotDecryptedMessages(added, channelUrl);
        setMessages((current) => mergeMessages(current, added));
      },
      onMessageChange(changed: ChatMessage) {
        logNotDecryptedMessages([changed], channelUrl);
        setMessages((current) => replaceMessage(current, changed));
      },
      onStateChange: setState,
    };

    // The early token serves one call. A retry or a later request gets a fresh one instead of the
    // same failed or outdated promise.
    function getAccessToken() {
      const token = firstToken.current ?? fetchAccessToken();
      firstToken.current = undefined;
      return token;
    }

    async function open() {
      const shouldRefresh = await isUnleashFeatureToggleActive(
        UNLEASH_REGISTRY.isChatChannelRefreshEnabled,
      ).catch(() => false);
      if (isGone) return;
      session = new QvChat(
        { ...getServiceHosts(), userId, channelUrl, getAccessToken, shouldRefresh },
        listener,
      );
      const page = await session.begin(openChannel);
      if (isGone) return;
      logNotDecryptedMessages(page, channelUrl);
      // Merged into the current list, not put in its place: the listener may have added messages
      // while begin() was running.
      setMessages((current) => startThread(current, page));
      setChat(session);
      setFailures(undefined);
      resolve(session);
    }

    async function tryToOpen() {
      const errors: unknown[] = [];
      // Three attempts with 2000 ms between them: with instant failures they start at 0, 2 and 4
      // seconds.
      while (errors.length < ATTEMPTS && !isGone) {
        if (errors.length) await pause(BETWEEN_ATTEMPTS);
        try {
          // The await matters: a bare return would let the rejection pass by this catch, and there
          // would be no second attempt.
          return await open();
        } catch (failure) {
          errors.push(failure);
        }
      }
      if (isGone) return;
      reject(errors.at(-1));
      setFailures(errors);
      // Whoever looks at it is led out. Below another screen, which may need it, it begins anew.
      await pause(BETWEEN_ATTEMPTS);
      // New resolve and reject are dependencies of this effect, so setting them runs the cleanup
      // and then connects again from the first attempt.
      if (!isGone) setReadiness(createReadiness());
    }

    void tryToOpen();
    return () => {
      isGone = true;
      setChat(undefined);
      setMessages([]);
      // Undefined when the cleanup comes before the session was created, as while the toggle is
      // still being asked for.
      void session?.end().catch(() => undefined);
    };
  }, [channelUrl, userId, resolve, reject]);

  /** The session, or a wait until it stands. */
  const getChat = useCallback(async () => chat ?? ready, [chat, ready]);
  useEffect(() => shareConversation(patientId, getChat), [patientId, getChat]);

  // A ref, since state would change only with the next render, and two calls before it would both
  // fetch the same page.
  const isLoadingOlder = useRef(false);

  async function loadOlder() {
    if (!chat?.hasMoreMessages() || isLoadingOlder.current) return;
    isLoadingOlder.current = true;
    try {
      const older = await chat.fetchMoreMessages();
      logNotDecryptedMessages(older, channelUrl);
      setMessages((current) => mergeMessages(current, older));
    } catch {
      // Reaching the top again tries again.
    } finally {
      isLoadingOlder.current = false;
    }
  }

  return {
    chat,
    loadOlder,
    getChat,
    messages,
    addMessages: (added: ChatMessage[]) => setMessages((current) => mergeMessages(current, added)),
    state,
    failures,
  };
}
