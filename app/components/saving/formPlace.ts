import { getDefaultStore } from 'jotai';

import { doctorAtom } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { hasChangedSheetForm } from '@/design-system/forms/sheetForms';
import { navigationRef, openScreenWithPush } from '@/navigation';
import { findUnsaved } from '@/navigation/leaving';
import { listRoutes, type Navigator } from '@/navigation/moves';
import type { ScreenKey, ScreenParams } from '@/navigation/screens';
import { isTyping } from '@/platform/typing';
import { isLoggingOut } from '@/store/logout';

import type { PayloadOf, SheetId } from '../sheets/ids';
import { isSheetOpen, onSheetChange } from '../sheets/openSheets';
import { showBottomSheet } from '../sheets/show';

type InSheet = { [Id in SheetId]: { sheetId: Id; payload: PayloadOf<Id> } }[SheetId];
type OnScreen = { [Key in ScreenKey]: { screenId: Key; params: ScreenParams[Key] } }[ScreenKey];

/** Where a form stands, with what shows it there again as it was typed. */
export type FormPlace = InSheet | OnScreen;

export function showForm(form: FormPlace) {
  // The logout has ended its save, and nobody is there to go on with it.
  if (isLoggingOut()) return;
  if ('sheetId' in form) showBottomSheet(form);
  else openScreenWithPush(form.screenId, form.params as never);
}

const isOpen = (form: FormPlace) =>
  'sheetId' in form
    ? isSheetOpen(form.sheetId)
    : listRoutes(navigationRef.getRootState() as Navigator).some(
        ({ name }) => name === form.screenId,
      );

const isWriting = () => isTyping() || hasChangedSheetForm() || findUnsaved(() => true);

/** In ms: by then the keyboard has gone with its screen. */
const AFTER_MOVE = 500;

const nextMove = () =>
  new Promise<void>((resolve) => {
    const stops = [navigationRef.addListener('state', end), onSheetChange(end)];
    function end() {
      for (const stop of stops) stop();
      setTimeout(resolve, AFTER_MOVE);
    }
  });

/** Nobody is interrupted in the middle of a text: a form that comes back waits until they have left it. */
export async function untilFree(form: FormPlace) {
  const isBusy = () => isOpen(form) || isWriting();
  if (isBusy()) warn({ message: loc.t('save_failed_meanwhile'), asToast: true });
  while (isBusy()) await nextMove();
}

/** A form that the app lock has closed before it was saved. */
export const lockedFormAtom = doctorAtom<FormPlace | undefined>(undefined);

export const setLockedForm = (form?: FormPlace) => getDefaultStore().set(lockedFormAtom, form);
