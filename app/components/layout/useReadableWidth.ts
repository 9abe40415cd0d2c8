import { isTablet } from '@/platform/device';

import { LANDSCAPE, useOrientation } from './useOrientation';

const TABLET_LANDSCAPE_WIDTH = 928;

/** How wide a column of content may get, so that its lines stay readable. */
export function useReadableWidth(): number | '100%' {
  const isWide = useOrientation() === LANDSCAPE && isTablet;
  return isWide ? TABLET_LANDSCAPE_WIDTH : '100%';
}
