import type { SheetId } from '@/components/sheets/ids';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { setShouldRefresh } from '../state/atoms';
import { handleSyncIssues } from '../state/syncIssues';
import { useHideSheet } from './useHideSheet';
import { useOneAtATime } from './useOneAtATime';

/** Deletes the sheet's event, and closes the sheet once the calendar can tell; a failure keeps it. */
export function useDeletion(sheetId: SheetId) {
  const { isRunning, run } = useOneAtATime();
  const hideSheet = useHideSheet(sheetId);

  const deleteEvent = (sendDeletion: () => Promise<unknown>, onDone: () => void) =>
    run(async () => {
      try {
        await sendDeletion();
        await handleSyncIssues();
        setShouldRefresh(true);
        await hideSheet();
      } finally {
        onDone();
      }
    }, tellNetworkFailure);

  return { isDeleting: isRunning, deleteEvent };
}
