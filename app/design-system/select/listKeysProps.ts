import type { ReactNode } from 'react';

export interface ListKeysProps {
  /** The test id of the row to start from. */
  start?: string;
  children?: ReactNode;
}
