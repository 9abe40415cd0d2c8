import { trackEvent } from '@/analytics';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient } from '@/store';
import { DELETE_HOLIDAY } from '@/store/schedules/mutations';

import { CREATE_BLOCK_BACKGROUND, DELETE_BLOCK } from '../requests/blocks';
import { handleSyncIssues } from '../shared/syncIssues';

type Refetch = () => Promise<unknown>;

/** Sends the change and shows the agenda that holds it; a failure leaves the list as it was. */
async function changeAgenda(sendChange: () => Promise<unknown>, refetchAgenda: Refetch) {
  try {
    await sendChange();
    await handleSyncIssues();
    await refetchAgenda();
  } catch (failure) {
    tellNetworkFailure(failure);
  }
}

export async function deleteBlock(blockId: number, refetchAgenda: Refetch) {
  const client = await getStoreClient();
  await changeAgenda(
    () => client.mutate({ mutation: DELETE_BLOCK, variables: { blockId } }),
    refetchAgenda,
  );
  trackEvent('dappEvents', 'blockCancel');
}

interface SlotToBlock {
  start: string;
  end: string;
  schedule: { id: number; doctorId: number };
}

export async function blockFreeSlot({ start, end, schedule }: SlotToBlock, refetchAgenda: Refetch) {
  const client = await getStoreClient();
  const input = { start, end, doctorId: schedule.doctorId, schedules: [schedule.id] };
  await changeAgenda(
    () => client.mutate({ mutation: CREATE_BLOCK_BACKGROUND, variables: { input } }),
    refetchAgenda,
  );
}

export async function deleteHoliday(scheduleId: number, holidayId: string, refetchAgenda: Refetch) {
  const client = await getStoreClient();
  const variables = { scheduleId, holidayId };
  await changeAgenda(() => client.mutate({ mutation: DELETE_HOLIDAY, variables }), refetchAgenda);
  trackEvent('dappAgenda', 'cancelHoliday');
}
