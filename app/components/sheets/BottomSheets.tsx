import { useEffect } from 'react';

import { ownSheets } from './ownSheets';
import { loadAllSheets, registerSheets } from './registry';
import { SheetLayer } from './SheetLayer';

registerSheets(ownSheets);

// By then the first screen has its data.
const QUIET_AFTER = 4000;

/** Stands once at the root, inside the toasts and beside the navigators. */
export function BottomSheets() {
  useEffect(() => {
    const timer = setTimeout(() => loadAllSheets().catch(() => undefined), QUIET_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return <SheetLayer />;
}
