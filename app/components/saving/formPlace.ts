import { getDefaultStore } from 'jotai';

import { doctorAtom } from '@/core/forgetting';
import { navigationRef, openScreenWithPush } from '@/navigation';
import type { ScreenKey, ScreenParams } from '@/navigation/screens';
import { isLoggingOut } from '@/store/logout';

import type { PayloadOf, SheetId } from '../sheets/ids';
import { untilClosed } from '../sheets/openSheets';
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

interface Routes {
  routes: { name: string; state?: Routes }[];
}

const hasScreen = ({ routes }: Routes, name: string): boolean =>
  routes.some((route) => route.name === name || (route.state && hasScreen(route.state, name)));

const nextMove = () =>
  new Promise<void>((resolve) => {
    const stop = navigationRef.addListener('state', () => {
      stop();
      resolve();
    });
  });

/** Another form may stand there by now, and must not lose what is being typed into it. */
export async function untilFree(form: FormPlace) {
  if ('sheetId' in form) return untilClosed(form.sheetId);
  while (hasScreen(navigationRef.getRootState() as Routes, form.screenId)) await nextMove();
}

/** A form that the app lock has closed before it was saved. */
export const lockedFormAtom = doctorAtom<FormPlace | undefined>(undefined);

export const setLockedForm = (form?: FormPlace) => getDefaultStore().set(lockedFormAtom, form);
