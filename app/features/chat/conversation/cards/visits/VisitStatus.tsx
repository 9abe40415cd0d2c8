/*
 * Says in one line, with an icon and a colour, how a visit stands. The state comes from
 * getVisitState by way of VisitCard, and picks an entry of the table. An attendance card may show
 * any of the four, a visit's details only the cancelled and the rescheduled one.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import type { VisitState } from './visitState';

/**
 * Needs an entry for each VisitState, or the lookup in VisitStatus doesn't compile. The const
 * keeps the colours and text keys as exact values instead of plain strings, so a mistyped one can
 * be caught where it is used.
 */
const looks = {
  cancelled: {
    icon: QvIcons.ActionNegativeFilled,
    color: 'red',
    text: 'chat_visit_state_booking_confirmation_info_state_cancelled',
    testID: 'visit-details-status-cancelled',
  },
  rescheduled: {
    icon: QvIcons.ActionCheck,
    color: 'turquoiseDark',
    text: 'chat_visit_state_booking_confirmation_info_state_rescheduled',
    testID: 'visit-details-status-rescheduled',
  },
  confirmed: {
    icon: QvIcons.ActionCheck,
    color: 'turquoiseDark',
    text: 'chat_visit_state_booking_confirmation_info_state_confirmed',
    testID: 'visit-details-status-confirmed',
  },
  open: {
    icon: QvIcons.ActionNegativeFilled,
    color: 'gray900',
    text: 'chat_visit_state_attendance_confirmation_doctor_view_cta_no_answer',
    testID: 'visit-details-status-no-answer',
  },
} as const;

export function VisitStatus({ state }: { state: VisitState }) {
  const { icon, color, text, testID } = looks[state];
  return (
    <View style={styles.row} testID={testID}>
      <QvIcon name={icon} size="xs" color={color} />
      <QvText type={textTypes.body.smallRegular} color={color} style={styles.text}>
        {loc.t(text)}
      </QvText>
    </View>
  );
}

/**
 * Lets a long translation wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
