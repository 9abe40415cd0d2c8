import { useAtomValue } from 'jotai';
import { createContext, useContext } from 'react';

import { openSheetsAtom } from './openSheets';

/** The key of the sheet around, if any. */
export const SheetKeyContext = createContext<number | undefined>(undefined);

/**
 * Draws the open sheet that lies above the place where this stands. Each frame holds the
 * next one: iPhones show a window only from within the one that is on top.
 */
export function SheetLayer() {
  const below = useContext(SheetKeyContext);
  const sheet = useAtomValue(openSheetsAtom).find((_, index, all) => all[index - 1]?.key === below);
  if (!sheet) return null;
  const { key, sheetId, payload, Component } = sheet;
  return (
    <SheetKeyContext key={key} value={key}>
      <Component sheetId={sheetId as never} payload={payload as never} />
    </SheetKeyContext>
  );
}
