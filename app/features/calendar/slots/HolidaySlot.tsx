/*
 * Draws a holiday as a gray card that opens its details and can delete it. Holidays go by
 * `externalId` here: it makes up the key of the busy row, goes to `deleteHoliday` and lets
 * `AnimatedSlot` recognise the last event.
 */
import { loc } from '@/core/localisation';
import { QvIcons } from '@/design-system/QvIcons';
import { Touchable } from '@/design-system/Touchable';

import { openHolidayDetails } from '../openDetails';
import type { HolidayItem } from '../requests/types';
import { EVENT_TYPE } from '../shared/constants';
import { AnimatedSlot } from './AnimatedSlot';
import { runOnRow, useIsRowBusy } from './busyRows';
import { cardStyles } from './cardStyles';
import { deleteHoliday } from './quickActions';
import { RowAction } from './RowAction';
import { SlotTexts } from './SlotTexts';
import { getTimeSlotRange } from './timeRange';

interface HolidaySlotProps {
  holiday: HolidayItem;
}

/**
 * Deletion takes the schedule's id as well, so a holiday without a schedule has no icon to press.
 */
export function HolidaySlot({ holiday }: HolidaySlotProps) {
  const { externalId, start, name, comments, schedule } = holiday;
  // `useIsRowBusy` is called with this key inside the markup; as a hook it has to run on every
  // render, so keep it out of conditions.
  const row = `holiday ${externalId}`;
  return (
    <AnimatedSlot eventType={EVENT_TYPE.HOLIDAY} id={externalId} start={start}>
      <Touchable
        onPress={() => openHolidayDetails(holiday)}
        hasInnerRing
        style={[cardStyles.card, cardStyles.gray]}
      >
        <SlotTexts title={name || comments || ''} subtitle={getTimeSlotRange(holiday)} />
        <RowAction
          icon={QvIcons.ActionRevert}
          label={loc.t('delete_generic')}
          isBusy={useIsRowBusy(row)}
          onPress={
            schedule ? () => runOnRow(row, () => deleteHoliday(schedule.id, externalId)) : undefined
          }
        />
      </Touchable>
    </AnimatedSlot>
  );
}
