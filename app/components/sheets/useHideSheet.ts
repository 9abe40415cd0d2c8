import { useIsShown } from '../saving/useIsShown';
import type { SheetId } from './ids';
import { hideBottomSheet } from './show';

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
