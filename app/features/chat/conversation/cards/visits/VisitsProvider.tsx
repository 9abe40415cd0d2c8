import { createContext, type ReactNode, use } from 'react';

import { useOutcome } from '@/components/fetched/useOutcome';
import { useOnChange } from '@/core/effects';
import { useQuery } from '@/store';

import { GET_VISIT_STATUS_IN_BATCH, type MessageVisit } from '../../requests/cardQueries';
import type { ChatMessage } from '../../session/chatMessage';
import { VISIT_TYPES } from '../cardTypes';

/** All at once: a change of a visit comes as a message of its own, and the earlier ones about it follow. */
function useVisits(messages: ChatMessage[], reconnections: number) {
  const messageSpecifications = messages
    .filter(({ type }) => VISIT_TYPES.has(type))
    .map(({ messageId, type, data }) => ({
      providerMessageId: messageId,
      messageType: type,
      messageData: data,
    }));
  const query = useQuery(GET_VISIT_STATUS_IN_BATCH, {
    variables: { input: { messageSpecifications } },
    skip: messageSpecifications.length === 0,
  });
  const visits = useOutcome(query, {
    // With another message the earlier ones stay as they are.
    question: 'visits',
    select: ({ getVisitStatusInBatch }) => getVisitStatusInBatch?.messagesData,
  });
  useOnChange(reconnections, () => {
    if (reconnections > 0) query.refetch().catch(() => undefined);
  });

  return {
    fetchAgain: visits.refresh,
    /** Nothing while it is on its way. */
    findVisit({ messageId }: ChatMessage): MessageVisit | 'failed' | undefined {
      const found = visits.data?.find((answer) => Number(answer.providerMessageId) === messageId);
      if (found?.bookingData) return { status: found.status, ...found.bookingData };
      return query.loading || visits.isRefreshing ? undefined : 'failed';
    },
  };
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
  return { visit: context?.findVisit(message), fetchAgain: () => context?.fetchAgain() };
}
