/*
 * Draws the shown events as a column of toasts above the page, starting below the top inset. The
 * list lives in an atom, and closing a toast goes through its key.
 */
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { closeEvent, shownEventsAtom } from '@/analytics/debugToast/eventToasts';

import { EventToast } from './EventToast';

/** Shows the events that pass while the development screen's switch is on; mounted once. */
export function EventToastHost() {
  const shownEvents = useAtomValue(shownEventsAtom);
  const { top } = useSafeAreaInsets();
  if (shownEvents.length === 0) return null;
  return (
    <View style={[styles.column, { top }]}>
      {shownEvents.map(({ key, event }) => (
        <EventToast key={key} event={event} onClose={() => closeEvent(key)} />
      ))}
    </View>
  );
}

/**
 * Touches in the gaps pass through to the page below.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', left: 8, right: 8, gap: 8, pointerEvents: 'box-none' },
});
