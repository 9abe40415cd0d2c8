import { useDeletion } from '@/components/saving/useDeletion';
import type { SheetId } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';

import { setShouldRefresh } from '../shared/atoms';
import { handleSyncIssues } from '../shared/syncIssues';

/** Deletes the sheet's event, and closes the sheet once the calendar can tell; a failure keeps it. */
export function useEventDeletion(sheetId: SheetId) {
  const { isDeleting, remove } = useDeletion();
  const hideSheet = useHideSheet(sheetId);

  const deleteEvent = (sendDeletion: () => Promise<unknown>, onDone: () => void) =>
    remove(async () => {
      try {
        await sendDeletion();
        await handleSyncIssues();
        setShouldRefresh(true);
        await hideSheet();
      } finally {
        onDone();
      }
    });

  return { isDeleting, deleteEvent };
}
