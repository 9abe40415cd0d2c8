import type { ChatMessage } from '../../session/chatMessage';
import { VisitCard } from './VisitCard';
import { VisitStatus } from './VisitStatus';

/** Whether the patient has confirmed that they are coming. */
export const ChatAttendanceConfirmationWidget = ({ message }: { message: ChatMessage }) => (
  <VisitCard message={message}>{(state) => <VisitStatus state={state} />}</VisitCard>
);
