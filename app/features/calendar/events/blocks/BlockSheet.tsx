import { NavigationContainer } from '@/components/sheets/frames/NavigationContainer';
import type { SheetProps } from '@/components/sheets/registry';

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
