import { atom, getDefaultStore } from 'jotai';

import { whenLeaving } from '@/core/forgetting';
import { hasChangedSheetForm } from '@/design-system/forms/sheetForms';
import { hasModalWindow, untilWindowsAreGone } from '@/design-system/modalWindows';

import type { SheetId } from './ids';
import type { SheetComponent } from './registry';

export interface OpenSheet {
  sheetId: SheetId;
  payload?: object;
  Component: SheetComponent;
}

/** From the lowest to the one on top, which stands inside the one below. */
export const openSheetsAtom = atom<readonly OpenSheet[]>([]);

const store = getDefaultStore();
const frames = new Map<SheetId, () => void>();
const closing = new Set<SheetId>();

export const isSheetOpen = (id: SheetId) =>
  store.get(openSheetsAtom).some(({ sheetId }) => sheetId === id);

let sessions = 0;

/** For a sheet that takes its time to open: tells whether it still may. */
export function rememberSession() {
  const before = sessions;
  return () => before === sessions;
}

/** Shown again, an open sheet gets the new payload. */
export async function openSheet(sheet: OpenSheet, isSameSession: () => boolean) {
  // A sheet on its way out would take this one along.
  while (closing.size > 0) await nextChange();
  while (hasModalWindow()) await untilWindowsAreGone();
  if (!isSameSession()) return;

  const isAgain = isSheetOpen(sheet.sheetId);
  store.set(openSheetsAtom, (sheets) =>
    isAgain
      ? sheets.map((each) => (each.sheetId === sheet.sheetId ? sheet : each))
      : [...sheets, sheet],
  );
}

/** Done when the sheet is gone; at once when it isn't open. */
export async function closeSheet(id: SheetId) {
  const slideOut = frames.get(id) ?? (() => removeSheet(id));
  if (isSheetOpen(id)) slideOut();
  await untilClosed(id);
}

/** For what comes from outside, which they would cover. What was typed in one is worth more. */
export function closeReadSheets() {
  const [lowest] = store.get(openSheetsAtom);
  if (lowest && !hasChangedSheetForm()) void closeSheet(lowest.sheetId);
}

export async function untilClosed(id: SheetId) {
  while (isSheetOpen(id)) await nextChange();
}

/** The frame of an open sheet tells how to slide it out. */
export function addFrame(id: SheetId, slideOut: () => void) {
  frames.set(id, slideOut);
  return () => {
    frames.delete(id);
    closing.delete(id);
  };
}

export function startClosing(id: SheetId) {
  closing.add(id);
}

export function removeSheet(id: SheetId) {
  closing.delete(id);
  store.set(openSheetsAtom, (sheets) => {
    const position = sheets.findIndex(({ sheetId }) => sheetId === id);
    return position < 0 ? sheets : sheets.slice(0, position);
  });
}

/** At once: whoever ends or locks the session must not leave a patient's data above the next screen. */
export function dropOpenSheets() {
  sessions += 1;
  closing.clear();
  store.set(openSheetsAtom, []);
}

whenLeaving('session', dropOpenSheets);

export const onSheetChange = (listener: () => void) => store.sub(openSheetsAtom, listener);

function nextChange() {
  return new Promise<void>((resolve) => {
    const stop = onSheetChange(() => {
      stop();
      resolve();
    });
  });
}
