import type { ReactNode } from 'react';

import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import {
  NavigationContainer,
  type SheetView,
} from '@/components/sheets/frames/NavigationContainer';
import { useSheetInsets } from '@/components/sheets/frames/sheetInsets';
import type { SheetId } from '@/components/sheets/ids';
import { palette } from '@/design-system/palette';

interface EventSheetProps {
  id: SheetId;
  children: ReactNode;
}

/** The frame of the blocks', holidays' and reminders' sheets. */
export function EventSheet({ id, children }: EventSheetProps) {
  const insets = useSheetInsets();
  return (
    <CustomActionSheet
      id={id}
      showCloseButton={false}
      keyboardHandlerEnabled
      contentStyle={[{ backgroundColor: palette.gray100 }, insets]}
    >
      {children}
    </CustomActionSheet>
  );
}

interface EventViewsProps {
  sheetId: SheetId;
  /** Names the first view, and is given to each. */
  payload?: { initialRoute?: string };
  views: readonly SheetView[];
}

/** An event's sheet that moves between its details and its form. */
export const EventViews = ({ sheetId, payload, views }: EventViewsProps) => (
  <EventSheet id={sheetId}>
    <NavigationContainer
      // A push may show an open sheet again.
      key={payload?.initialRoute}
      views={views}
      initialView={payload?.initialRoute}
      globalParams={{ ...payload }}
    />
  </EventSheet>
);
