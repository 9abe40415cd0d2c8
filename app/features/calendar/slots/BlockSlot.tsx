/*
 * Draws a blocked stretch of time as a gray card that opens its details, with an icon at the end
 * that lifts the block. The deletion goes through `runOnRow` under the block's key, and
 * `useIsRowBusy` reads the state of that same key. While it is busy, the card cannot be pressed
 * and `RowAction` shows a spinner.
 */
import { loc } from '@/core/localisation';
import { QvIcons } from '@/design-system/QvIcons';
import { Touchable } from '@/design-system/Touchable';

import { blockRow, openBlockDetails } from '../openDetails';
import type { BlockItem } from '../requests/types';
import { EVENT_TYPE } from '../shared/constants';
import { AnimatedSlot } from './AnimatedSlot';
import { runOnRow, useIsRowBusy } from './busyRows';
import { cardStyles } from './cardStyles';
import { deleteBlock } from './quickActions';
import { RowAction } from './RowAction';
import { SlotTexts } from './SlotTexts';
import { getTimeSlotRange } from './timeRange';

interface BlockSlotProps {
  block: BlockItem;
}

export function BlockSlot({ block }: BlockSlotProps) {
  const { id, start, comments } = block;
  // `runOnRow` and `useIsRowBusy` must get the same key; with two different ones the card would
  // not notice its own deletion.
  const row = blockRow(id);
  const isBusy = useIsRowBusy(row);

  return (
    <AnimatedSlot eventType={EVENT_TYPE.BLOCK} id={id} start={start}>
      <Touchable
        disabled={isBusy}
        onPress={() => openBlockDetails(id)}
        hasInnerRing
        testID="agenda-block"
        style={[cardStyles.card, cardStyles.gray]}
      >
        <SlotTexts title={comments || loc.t('bloqueo')} subtitle={getTimeSlotRange(block)} />
        <RowAction
          icon={QvIcons.ActionRevert}
          label={loc.t('block_traceability_modal_block_cta_unblock')}
          isBusy={isBusy}
          onPress={() => runOnRow(row, () => deleteBlock(id))}
          testID="delete-block"
        />
      </Touchable>
    </AnimatedSlot>
  );
}
