/*
 * Draws a card with a title, a sentence naming the doctor and a button that opens the booking
 * page. The name comes from the profile of the signed-in user, the address from the message's
 * data.
 */
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

import { openWebPage } from '../openWebPage';
import type { ChatMessage } from '../session/chatMessage';
import { parseData } from '../session/parseData';
import { MessageWell, StyledHr, WidgetError } from './MessageWell';

/** The doctor's wish that the patient books the next visit online. */
export function ChatRequestBookingWidget({ message }: { message: ChatMessage }) {
  // The name is empty until the profile has loaded, and the card is shown meanwhile. This hook
  // must stay above the early return below.
  const doctorName = useQuery(GET_PROFILE).data?.getProfile?.name ?? '';
  // Data that can't be used ends in the error card, without a refresh button, as loading again
  // would not change the message.
  const data = parseData(message.data);
  if (!data) return <WidgetError isOwn={message.isOwn} />;
  return (
    <MessageWell isOwn={message.isOwn}>
      <QvText type={textTypes.body.medium}>
        {loc.t('mobile_send_message_templates_next_time_book_online_title')}
      </QvText>
      <QvText type={textTypes.body.medium}>
        {loc.t('chat_visit_state_pre_checkin_patient_view_request', { doctorName })}
      </QvText>
      <StyledHr />
      <QvButton
        variant="primary"
        iconLeft={QvIcons.ActionCalendar}
        onPress={() => openWebPage(data.action_url)}
      >
        {loc.t('chat_visit_state_cta_check_calendar')}
      </QvButton>
    </MessageWell>
  );
}
