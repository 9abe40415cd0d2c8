/*
 * Puts the details and the form of a block into one sheet as its two views. They replace each
 * other by name through switchView.
 */
import type { SheetProps } from '@/components/sheets/registry';

import type { Block } from '../../requests/blocks';
import { EventViews } from '../EventSheet';
import { BLOCK_DETAILS, BLOCK_FORM } from '../views';
import { BlockDetails } from './BlockDetails';
import { BlockForm } from './BlockForm';

const views = [
  { name: BLOCK_DETAILS, component: BlockDetails },
  { name: BLOCK_FORM, component: BlockForm },
];

interface BlockPayload {
  initialRoute?: string;
  id?: number;
  /** What the form begins with; without an id a new one. */
  block?: Partial<Block>;
  onStartDeletion?: () => void;
  onFinishDeletion?: () => void;
}

/**
 * Declaration merging adds this sheet's payload to the shared types, under the name that
 * SheetProps is given below.
 */
declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    BLOCK: BlockPayload;
  }
}

export const BlockSheet = (props: SheetProps<'BLOCK'>) => <EventViews {...props} views={views} />;
