import { loc } from '@/core/localisation';
import { error, logErrorFromException } from '@/core/logger';
import { whenOnScreen } from '@/navigation/whenOnScreen';

import { type PayloadOf, SHEETS_IDS, type SheetId } from './ids';
import { closeSheet, openSheet, rememberSession } from './openSheets';
import { getSheet } from './registry';

interface SheetRequest<Id extends SheetId> {
  sheetId: Id;
  payload?: PayloadOf<Id>;
  /** In ms, for a sheet that opens by itself: it then belongs to the screen that shows now. */
  delay?: number;
}

/** Opens a sheet after the caller's own work; an id without a component does nothing. */
export function showBottomSheet<Id extends SheetId>({
  sheetId,
  payload,
  delay = 0,
}: SheetRequest<Id>) {
  const sheet = getSheet(sheetId);
  if (!sheet) return;
  const isSameSession = rememberSession();

  const loading = Promise.resolve(sheet);
  loading.catch(() => undefined);

  async function open() {
    try {
      const Component = await loading;
      await openSheet({ sheetId, payload, Component }, isSameSession);
    } catch (errorFromExceptionValue) {
      // Only browsers can fail here: they fetch a sheet's code when it first shows.
      error({ message: loc.t('mobile_connection_error_message'), asToast: true });
      logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: `Sheet ${sheetId}` });
    }
  }
  if (delay > 0) whenOnScreen(delay, open);
  else setTimeout(open);
}

interface TextOnlyRequest {
  title?: string;
  content: string;
  delay?: number;
}

export function showTextOnlyBottomSheet({ title, content, delay }: TextOnlyRequest) {
  showBottomSheet({ sheetId: SHEETS_IDS.TEXT_ONLY_SHEET, payload: { title, content }, delay });
}

/** Done when the sheet is gone; at once when it isn't open. */
export function hideBottomSheet(sheetId: SheetId): Promise<void> {
  return closeSheet(sheetId);
}
