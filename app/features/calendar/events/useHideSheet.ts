import { useEffect, useRef } from 'react';

import type { SheetId } from '@/components/sheets/ids';
import { hideBottomSheet } from '@/components/sheets/show';

/**
 * Closes the sheet that the view stands in. Once the user has closed it, nothing happens: another
 * event may be open in a sheet of the same id by then.
 */
export function useHideSheet(sheetId: SheetId) {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  return async () => {
    if (isShown.current) await hideBottomSheet(sheetId);
  };
}
