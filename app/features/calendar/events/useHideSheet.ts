import type { SheetId } from '@/components/sheets/ids';
import { hideBottomSheet } from '@/components/sheets/show';

import { useIsShown } from './useIsShown';

/**
 * Closes the sheet that the view stands in. Once the user has closed it, nothing happens: another
 * event may be open in a sheet of the same id by then.
 */
export function useHideSheet(sheetId: SheetId) {
  const isShown = useIsShown();
  return async () => {
    if (isShown()) await hideBottomSheet(sheetId);
  };
}
