/*
 * Draws an open stretch of a schedule as a card with two ways to fill it. Pressing the card opens
 * the appointment form and passes on the start and the schedule; the icon at the end blocks the
 * slot through `runOnRow`. Until that ends the card is disabled, so it cannot open the form for an
 * hour that is being blocked.
 */
import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';

import type { FreeSlotItem } from '../requests/types';
import { runOnRow, useIsRowBusy } from './busyRows';
import { cardStyles } from './cardStyles';
import { blockFreeSlot } from './quickActions';
import { RowAction } from './RowAction';

interface FreeSlotProps {
  item: FreeSlotItem;
}

/**
 * Blocking needs the schedule: without one `RowAction` gets no handler and draws no icon, while
 * the form still opens, with no schedule id.
 */
export function FreeSlot({ item }: FreeSlotProps) {
  const { start, end, schedule } = item;
  // Schedule and start together make the key, so that slots at the same hour in two schedules do
  // not share a spinner.
  const row = `free ${schedule?.id} ${start}`;
  const isBusy = useIsRowBusy(row);
  const createAppointment = () =>
    openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, { dateTime: start, scheduleId: schedule?.id });

  return (
    <Touchable
      disabled={isBusy}
      onPress={createAppointment}
      hasInnerRing
      testID="agenda-free-slot"
      style={[cardStyles.card, cardStyles.free]}
    >
      <QvIcon name={QvIcons.ActionPlus} size="xs" color="blueDark" />
      <QvText
        type={textTypes.body.smallRegular}
        color="blueDark"
        numberOfLines={1}
        style={styles.text}
      >
        {schedule?.isVirtual
          ? loc.t('create_appointment_online_consultation_checkbox_cta_mark')
          : loc.t('new_appointment')}
      </QvText>
      <RowAction
        icon={QvIcons.ActionNegativeFilled}
        label={loc.t('bloquear')}
        isBusy={isBusy}
        onPress={
          schedule ? () => runOnRow(row, () => blockFreeSlot({ start, end, schedule })) : undefined
        }
        testID="block-free-slot"
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ text: { flex: 1, marginLeft: 8 } });
