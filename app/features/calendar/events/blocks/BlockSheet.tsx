import { NavigationContainer } from '@/components/sheets/frames/NavigationContainer';
import type { SheetProps } from '@/components/sheets/registry';

import type { Block } from '../../requests/blocks';
import { EventSheet } from '../EventSheet';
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
  /** What the form begins with, after a save that has failed. */
  block?: Partial<Block>;
  onStartDeletion?: () => void;
  onFinishDeletion?: () => void;
}

declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    BLOCK: BlockPayload;
  }
}

export function BlockSheet({ sheetId, payload = {} }: SheetProps<'BLOCK'>) {
  return (
    <EventSheet id={sheetId}>
      <NavigationContainer
        views={views}
        initialView={payload.initialRoute}
        globalParams={payload}
      />
    </EventSheet>
  );
}
