import { useSafeAreaInsets } from 'react-native-safe-area-context';

const MIN_BS_PADDING_BOTTOM = 16;

/** The paddings of a sheet's content that keep it clear of the screen's edges. */
export function useSheetInsets() {
  const { left, right, bottom } = useSafeAreaInsets();
  return {
    paddingLeft: left,
    paddingRight: right,
    paddingBottom: bottom || MIN_BS_PADDING_BOTTOM,
  };
}
