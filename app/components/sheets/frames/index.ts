export { CustomActionSheet, type CustomActionSheetProps } from './CustomActionSheet';
export { NavigationContainer, type SheetView, type SwitchView } from './NavigationContainer';
export { SheetFlatList, SheetScrollView } from './SheetWindow';
export { useListScroll } from './scrollOffset';
export { MIN_BS_PADDING_BOTTOM, useSheetInsets } from './sheetInsets';
export type { SheetHandle } from './sheetWindowProps';
