export {
  FlatList as SheetFlatList,
  ScrollView as SheetScrollView,
} from 'react-native-actions-sheet';

export { CustomActionSheet, type CustomActionSheetProps } from './CustomActionSheet';
export { NavigationContainer, type SheetView, type SwitchView } from './NavigationContainer';
export { MIN_BS_PADDING_BOTTOM, useSheetInsets } from './sheetInsets';
