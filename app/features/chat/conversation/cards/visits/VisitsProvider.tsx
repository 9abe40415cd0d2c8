import { createContext, type ReactNode, use, useRef, useState } from 'react';

import { useOnChange } from '@/core/effects';
import { getStoreClient } from '@/store';
import { useAskingAnew } from '@/store/freshness/useAskingAnew';

import { GET_VISIT_STATUS_IN_BATCH, type MessageVisit } from '../../requests/cardQueries';
import type { ChatMessage } from '../../session/chatMessage';
import { parseData } from '../../session/parseData';
import { VISIT_TYPES } from '../cardTypes';

/** By message; one that isn't there is on its way. */
type Visits = ReadonlyMap<number, MessageVisit | 'failed'>;

const visitIdOf = ({ data }: ChatMessage) => String(parseData(data)?.event_id);

async function askFor(messages: ChatMessage[]) {
  const messageSpecifications = messages.map(({ messageId, type, data }) => ({
    providerMessageId: messageId,
    messageType: type,
    messageData: data,
  }));
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_VISIT_STATUS_IN_BATCH,
    variables: { input: { messageSpecifications } },
    fetchPolicy: 'no-cache',
  });
  const answers = data?.getVisitStatusInBatch?.messagesData ?? [];
  return new Map(
    answers.map(({ providerMessageId, bookingData, status }) => [
      Number(providerMessageId),
      bookingData && { status, ...bookingData },
    ]),
  );
}

function useVisits(messages: ChatMessage[], reconnections: number) {
  const [visits, setVisits] = useState<Visits>(new Map());
  /** What each message looked like when it was asked for, and with which question. */
  const asked = useRef(new Map<number, { message: ChatMessage; question: symbol }>());

  async function fetchVisits(wanted: ChatMessage[]) {
    if (!wanted.length) return;
    const question = Symbol();
    for (const message of wanted) asked.current.set(message.messageId, { message, question });
    const answers = await askFor(wanted).catch(() => undefined);
    // An answer that a later question has overtaken may be older than what shows.
    const current = wanted.filter(
      ({ messageId }) => asked.current.get(messageId)?.question === question,
    );
    setVisits((before) => {
      const found = current.map(
        ({ messageId }) => [messageId, answers?.get(messageId) ?? 'failed'] as const,
      );
      return new Map([...before, ...found]);
    });
  }

  function fetchOneAgain(message: ChatMessage) {
    setVisits((before) => new Map([...before].filter(([id]) => id !== message.messageId)));
    void fetchVisits([message]);
  }

  const fetchAgain = () => fetchVisits([...asked.current.values()].map(({ message }) => message));

  useOnChange(messages, () => {
    const visitMessages = messages.filter(({ type }) => VISIT_TYPES.has(type));
    const isFresh = (message: ChatMessage) =>
      asked.current.get(message.messageId)?.message !== message;
    const changed = new Set(visitMessages.filter(isFresh).map(visitIdOf));
    // A change of a visit comes as a message of its own: the earlier ones about it follow.
    void fetchVisits(visitMessages.filter((message) => changed.has(visitIdOf(message))));
  });

  useAskingAnew(GET_VISIT_STATUS_IN_BATCH, undefined, fetchAgain);
  useOnChange(reconnections, () => void fetchAgain());

  return { visits, fetchOneAgain };
}

const VisitsContext = createContext<ReturnType<typeof useVisits> | undefined>(undefined);

interface VisitsProviderProps {
  messages: ChatMessage[];
  reconnections: number;
  children: ReactNode;
}

/** Keeps the visits that messages are about as they are now. */
export const VisitsProvider = ({ messages, reconnections, children }: VisitsProviderProps) => (
  <VisitsContext value={useVisits(messages, reconnections)}>{children}</VisitsContext>
);

export function useVisit(message: ChatMessage) {
  const context = use(VisitsContext);
  return {
    visit: context?.visits.get(message.messageId),
    fetchAgain: () => context?.fetchOneAgain(message),
  };
}
