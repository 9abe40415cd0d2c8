/*
 * Importing this registers the text-only sheet's loader as a side effect.
 */
import { SHEETS_IDS } from './ids';
import { registerSheets } from './registry';

registerSheets({
  [SHEETS_IDS.TEXT_ONLY_SHEET]: async () =>
    (await import('./TextOnlyBottomSheet')).TextOnlyBottomSheet,
});
