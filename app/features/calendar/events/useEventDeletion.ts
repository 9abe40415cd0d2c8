import { useDeletion } from '@/components/saving/useDeletion';
import type { SheetId } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { untilUpToDate } from '@/store/freshness/changes';

/** Deletes the sheet's event, and closes the sheet once the calendar can tell; a failure keeps it. */
export function useEventDeletion(sheetId: SheetId) {
  const { isDeleting, remove } = useDeletion();
  const hideSheet = useHideSheet(sheetId);

  const deleteEvent = (sendDeletion: () => Promise<unknown>, onDone: () => void) =>
    remove(async () => {
      try {
        await sendDeletion();
        await untilUpToDate();
        await hideSheet();
      } finally {
        onDone();
      }
    });

  return { isDeleting, deleteEvent };
}
