/*
 * Deletes a block or a holiday, or blocks a free slot. All three pass their mutation to
 * changeAgenda, which sends it and then waits for the store to catch up. Their promises therefore
 * settle after that wait, so a caller can show its row as busy until then.
 */
import { trackEvent } from '@/analytics';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient } from '@/store';
import { untilUpToDate } from '@/store/freshness/changes';
import { DELETE_HOLIDAY } from '@/store/schedules/mutations';

import { findAlikeEvents } from '../events/findAlikeEvents';
import { CREATE_BLOCK_BACKGROUND, DELETE_BLOCK } from '../requests/blocks';
import { EVENT_TYPE } from '../shared/constants';

/** Takes until the agenda shows the change. */
async function changeAgenda(sendChange: () => Promise<unknown>) {
  // Catching here, and not around both steps, lets the wait below run after a failed change too.
  await sendChange().catch(tellNetworkFailure);
  await untilUpToDate();
}

export async function deleteBlock(blockId: number) {
  const client = await getStoreClient();
  await changeAgenda(() => client.mutate({ mutation: DELETE_BLOCK, variables: { blockId } }));
  trackEvent('dappEvents', 'blockCancel');
}

interface SlotToBlock {
  start: string;
  end: string;
  schedule: { id: number; doctorId: number };
}

export async function blockFreeSlot({ start, end, schedule }: SlotToBlock) {
  const client = await getStoreClient();
  const input = { start, end, doctorId: schedule.doctorId, schedules: [schedule.id] };
  const variables = { input };
  await changeAgenda(async () => {
    try {
      await client.mutate({ mutation: CREATE_BLOCK_BACKGROUND, variables });
    } catch (failure) {
      // The slot was free: a block that begins there now is this one, whose answer got lost.
      const question = { type: EVENT_TYPE.BLOCK, ...input, text: '' };
      // A failed lookup counts as no match, so the error thrown below is the mutation's own. With
      // a match nothing is thrown, and the block counts as made.
      const [arrived] = await findAlikeEvents(question).catch(() => []);
      if (arrived === undefined) throw failure;
    }
  });
}

export async function deleteHoliday(scheduleId: number, holidayId: string) {
  const client = await getStoreClient();
  const variables = { scheduleId, holidayId };
  await changeAgenda(() => client.mutate({ mutation: DELETE_HOLIDAY, variables }));
  trackEvent('dappAgenda', 'cancelHoliday');
}
