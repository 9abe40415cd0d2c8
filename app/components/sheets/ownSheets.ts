/*
 * Table that loads the text-only sheet's code on first use.
 */
import { SHEETS_IDS } from './ids';
import type { SheetTable } from './registry';

export const ownSheets: SheetTable = {
  [SHEETS_IDS.TEXT_ONLY_SHEET]: async () =>
    (await import('./TextOnlyBottomSheet')).TextOnlyBottomSheet,
};
