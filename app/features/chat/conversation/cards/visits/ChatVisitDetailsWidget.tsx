/*
 * Draws the visit a message is about, and below it either a link to the appointment's screen or,
 * once the visit is cancelled or moved, its status. VisitCard works out the state and hands it to
 * the function inside, which makes that choice.
 */
import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';

import type { ChatMessage } from '../../session/chatMessage';
import { parseData } from '../../session/parseData';
import { VisitCard } from './VisitCard';
import { VisitStatus } from './VisitStatus';
import { isOver } from './visitState';

/** A visit with the way to it, for as long as there is something to manage. */
export function ChatVisitDetailsWidget({ message }: { message: ChatMessage }) {
  // A missing id gives NaN and a null one 0; both count as false, which is how Manage knows that
  // it has nowhere to lead. An id of '12' becomes 12.
  const appointmentId = Number(parseData(message.data)?.event_id);
  return (
    <VisitCard message={message}>
      {(state) => (isOver(state) ? <VisitStatus state={state} /> : <Manage id={appointmentId} />)}
    </VisitCard>
  );
}

/**
 * Without a usable id the link is still drawn, but it can't be pressed.
 */
const Manage = ({ id }: { id: number }) => (
  <Touchable
    activeOpacity={1}
    disabled={!id}
    onPress={() => openScreenWithPush(SCREEN_KEY_APPOINTMENT_DETAILS, { appointmentId: id })}
    style={styles.row}
  >
    <QvIcon name={QvIcons.ActionCalendar} size="xs" color="blueDark" />
    <QvText type={textTypes.body.smallMedium} color="blueDark">
      {loc.t('chat_visit_state_booking_confirmation_info_cta_manage')}
    </QvText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
