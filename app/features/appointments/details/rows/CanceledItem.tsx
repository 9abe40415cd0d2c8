/*
 * Draws a centred red line with a cross for a cancelled visit, and nothing for any other.
 */
import { StyleSheet, View } from 'react-native';

import { handleStatus } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';

export function CanceledItem({ status }: { status: number | null }) {
  // The status is judged by handleStatus and not compared here, so this row agrees with the other
  // users of that function. The divider sits in the same fragment and goes away with the row.
  if (!handleStatus(status).isCanceled) return null;
  return (
    <>
      <ListItem testID="appointment-cancelled">
        <View style={styles.line}>
          <QvIcon name={QvIcons.ActionClose} color="red" />
          <QvText color="red">{loc.t('cancel_event_alert')}</QvText>
        </View>
      </ListItem>
      <QvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
