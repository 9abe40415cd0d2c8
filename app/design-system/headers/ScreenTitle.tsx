import type { ReactNode } from 'react';

import { WorkSans } from '../ScaledText';

/** A screen's name, for headers that fill their title's place themselves. */
export const ScreenTitle = ({ children }: { children: ReactNode }) => (
  <WorkSans size="xl" numberOfLines={1} accessibilityRole="header">
    {children}
  </WorkSans>
);
