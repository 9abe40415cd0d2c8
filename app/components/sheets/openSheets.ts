import { atom, getDefaultStore } from 'jotai';

import { whenLeaving } from '@/core/forgetting';
import { hasChangedSheetForm } from '@/design-system/forms/sheetForms';
import { hasModalWindow, untilWindowsAreGone } from '@/design-system/modalWindows';

import type { SheetId } from './ids';
import type { SheetComponent } from './registry';

interface Sheet {
  sheetId: SheetId;
  payload?: object;
  Component: SheetComponent;
}

interface OpenSheet extends Sheet {
  /** Each opening has its own: the same sheet may open again before the last one's end was drawn. */
  key: number;
}

/** From the lowest to the one on top, which stands inside the one below. */
export const openSheetsAtom = atom<readonly OpenSheet[]>([]);

const store = getDefaultStore();
const frames = new Map<number, () => void>();
const closing = new Set<number>();
let lastKey = 0;

const findKey = (id: SheetId) =>
  store.get(openSheetsAtom).find(({ sheetId }) => sheetId === id)?.key;

export const isSheetOpen = (id: SheetId) => findKey(id) !== undefined;

let sessions = 0;

/** For a sheet that takes its time to open: tells whether it still may. */
export function rememberSession() {
  const before = sessions;
  return () => before === sessions;
}

/** Shown again, an open sheet gets the new payload; one in which something was typed is left to its end first. */
export async function openSheet(sheet: Sheet, isSameSession: () => boolean) {
  if (hasChangedSheetForm()) await untilClosed(sheet.sheetId);
  // A sheet on its way out would take this one along.
  while (store.get(openSheetsAtom).some(({ key }) => closing.has(key))) await nextChange();
  while (hasModalWindow()) await untilWindowsAreGone();
  if (!isSameSession()) return;

  const key = findKey(sheet.sheetId);
  store.set(openSheetsAtom, (sheets) =>
    key === undefined
      ? [...sheets, { ...sheet, key: ++lastKey }]
      : sheets.map((each) => (each.key === key ? { ...sheet, key } : each)),
  );
}

/** Done when the sheet is gone; at once when it isn't open. */
export async function closeSheet(id: SheetId) {
  const key = findKey(id);
  if (key === undefined) return;
  const isClosed = untilClosed(id);
  const slideOut = frames.get(key) ?? (() => removeSheet(key));
  slideOut();
  await isClosed;
}

/** For what comes from outside, which they would cover. What was typed in one is worth more. */
export function closeReadSheets() {
  const [lowest] = store.get(openSheetsAtom);
  if (lowest && !hasChangedSheetForm()) void closeSheet(lowest.sheetId);
}

export async function untilClosed(id: SheetId) {
  const key = findKey(id);
  while (store.get(openSheetsAtom).some((each) => each.key === key)) await nextChange();
}

/** The frame of an open sheet tells how to slide it out. */
export function addFrame(key: number, slideOut: () => void) {
  frames.set(key, slideOut);
  return () => {
    frames.delete(key);
    closing.delete(key);
  };
}

export function startClosing(key: number) {
  closing.add(key);
}

export const removeSheet = (key: number) =>
  store.set(openSheetsAtom, (sheets) => {
    const position = sheets.findIndex((each) => each.key === key);
    return position < 0 ? sheets : sheets.slice(0, position);
  });

/** At once: whoever ends or locks the session must not leave a patient's data above the next screen. */
export function dropOpenSheets() {
  sessions += 1;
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
