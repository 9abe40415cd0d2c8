import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { eventToastsAtom } from './eventToasts';

/** Shows the events that pass while the development screen's switch is on; mounted once. */
export function EventToastHost() {
  const toasts = useAtomValue(eventToastsAtom);
  const { top } = useSafeAreaInsets();
  if (toasts.length === 0) return null;
  return <View style={[styles.column, { top }]}>{toasts}</View>;
}

const styles = StyleSheet.create({
  column: { position: 'absolute', left: 8, right: 8, gap: 8, pointerEvents: 'box-none' },
});
