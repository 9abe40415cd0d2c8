import type { ReactNode } from 'react';

/** The system takes the other tabs off the screen. */
export const TabPage = ({ children }: { children: ReactNode }) => children;
