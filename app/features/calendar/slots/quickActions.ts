import { trackEvent } from '@/analytics';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient } from '@/store';
import { untilUpToDate } from '@/store/freshness/changes';
import { DELETE_HOLIDAY } from '@/store/schedules/mutations';

import { CREATE_BLOCK_BACKGROUND, DELETE_BLOCK } from '../requests/blocks';

/** Takes until the agenda shows the change. */
async function changeAgenda(sendChange: () => Promise<unknown>) {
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
  await changeAgenda(() => client.mutate({ mutation: CREATE_BLOCK_BACKGROUND, variables }));
}

export async function deleteHoliday(scheduleId: number, holidayId: string) {
  const client = await getStoreClient();
  const variables = { scheduleId, holidayId };
  await changeAgenda(() => client.mutate({ mutation: DELETE_HOLIDAY, variables }));
  trackEvent('dappAgenda', 'cancelHoliday');
}
