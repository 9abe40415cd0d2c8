import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';

import { hasModalWindow } from '@/design-system/modalWindows';

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

const MEASURE_INTERVAL = 100;

const isSamePlace = (a: Rectangle, b?: Rectangle) =>
  b !== undefined && a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;

/** Where a view stands in the window, told once it has come to rest there. */
export function useAnchorPosition(anchor: RefObject<View | null>, isNeeded: boolean) {
  const [position, setPosition] = useState<Rectangle>();

  useEffect(() => {
    if (!isNeeded) return;
    let last: Rectangle | undefined;
    const timer = setInterval(() => {
      // As the tooltip before this one, which has yet to fade out.
      if (hasModalWindow()) return;
      anchor.current?.measureInWindow((x, y, width, height) => {
        const place = { x, y, width, height };
        if (width > 0 && isSamePlace(place, last)) {
          clearInterval(timer);
          setPosition(place);
        }
        last = place;
      });
    }, MEASURE_INTERVAL);
    return () => {
      clearInterval(timer);
      setPosition(undefined);
    };
  }, [anchor, isNeeded]);

  return position;
}
