import { useAtomValue } from 'jotai';
import { createContext, useContext } from 'react';

import { openSheetsAtom } from './openSheets';

const DepthContext = createContext(0);

/**
 * Draws the open sheet that lies above the place where this stands. Each frame holds the
 * next one: iPhones show a window only from within the one that is on top.
 */
export function SheetLayer() {
  const depth = useContext(DepthContext);
  const sheet = useAtomValue(openSheetsAtom)[depth];
  if (!sheet) return null;
  const { sheetId, payload, Component } = sheet;
  return (
    <DepthContext value={depth + 1}>
      <Component key={sheetId} sheetId={sheetId as never} payload={payload as never} />
    </DepthContext>
  );
}
