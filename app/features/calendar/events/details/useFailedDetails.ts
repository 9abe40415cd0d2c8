import { getFailed } from '@/components/fetched/FailedPart';
import type { SheetId } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { useOnChange } from '@/core/effects';
import { isNotFound } from '@/core/logger';

/**
 * Details that couldn't be fetched say so in their place: a sheet that closed with a message would seem to speak
 * of the save that has just led there. It only closes over an event that is gone.
 */
export function useFailedDetails(sheetId: SheetId, event: Parameters<typeof getFailed>[0]) {
  const hideSheet = useHideSheet(sheetId);
  const isGone = isNotFound(event.error);
  useOnChange(isGone, () => {
    if (isGone) hideSheet();
  });
  return isGone ? undefined : getFailed(event);
}
