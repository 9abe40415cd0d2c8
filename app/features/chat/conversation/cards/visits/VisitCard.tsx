/*
 * Frames a visit for the cards of a chat: its header, a line, and below it what the caller draws
 * for the visit's state. The visit comes from VisitsProvider, which has to stand above, and
 * LoadedCard is drawn only once there is one.
 */
import type { ReactNode } from 'react';

import type { MessageVisit } from '../../requests/cardQueries';
import type { ChatMessage } from '../../session/chatMessage';
import { parseData } from '../../session/parseData';
import { MessageWell, StyledHr, WidgetError, WidgetLoading } from '../MessageWell';
import { VisitHeader } from './VisitHeader';
import { useVisit } from './VisitsProvider';
import { getVisitState, isOver, type VisitState } from './visitState';

interface VisitCardProps {
  message: ChatMessage;
  /** What follows the visit's time and place. */
  children: (state: VisitState) => ReactNode;
}

/** The visit that a message is about: as it is now, not as it was when the message came. */
export function VisitCard({ message, children }: VisitCardProps) {
  const { visit, fetchAgain } = useVisit(message);
  const { isOwn } = message;
  // Comes first, since asking again would send the same unreadable data; hence no refresh here.
  // The hook stays above it, as hooks mustn't follow an early return.
  if (!parseData(message.data)) return <WidgetError isOwn={isOwn} />;
  // Has to come before LoadedCard: 'failed' is a text that counts as true, like a visit.
  if (visit === 'failed') return <WidgetError isOwn={isOwn} onRefresh={fetchAgain} />;
  if (!visit) return <WidgetLoading isOwn={isOwn} />;
  return <LoadedCard isOwn={isOwn} visit={visit} renderState={children} />;
}

interface LoadedCardProps {
  isOwn: boolean;
  visit: MessageVisit;
  renderState: VisitCardProps['children'];
}

function LoadedCard({ isOwn, visit, renderState }: LoadedCardProps) {
  // Worked out once, so the header and what follows it can't disagree.
  const state = getVisitState(visit);
  return (
    <MessageWell isOwn={isOwn}>
      <VisitHeader visit={visit} isOver={isOver(state)} />
      <StyledHr />
      {renderState(state)}
    </MessageWell>
  );
}
