// What draws a sheet stands apart, in @/components/sheets/frames: it loads with the first sheet.
export { BottomSheets } from './BottomSheets';
export { SHEETS_IDS, type SheetId } from './ids';
export { registerSheets, type SheetComponent, type SheetProps } from './registry';
export { hideBottomSheet, showBottomSheet, showTextOnlyBottomSheet } from './show';
