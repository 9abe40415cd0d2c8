import type { ReactNode } from 'react';

import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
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
