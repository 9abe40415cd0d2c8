/*
 * Builds a toast for an analytics event and appends it to a list of elements in jotai's default
 * store. It leaves the list when its cross is pressed or after five seconds, whichever comes
 * first. The default store can be reached without a hook, so `showEventToast` may be called from
 * outside any component.
 */
import { getDefaultStore } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { palette, QvIcon, QvIcons, QvText, textTypes } from '@/design-system';
import type { EventRequest } from '../adapter';
import { eventToastsAtom } from './eventToasts';

const DURATION = 5000;
let count = 0;

export function showEventToast(event: EventRequest): void {
  const { set } = getDefaultStore();
  // The counter gives equal events different keys, so closing one leaves the other on screen.
  const key = `event-${count++}`;
  // Filtering by key makes a second call harmless: after a press on the cross, the timer finds
  // nothing left to remove.
  const close = () => set(eventToastsAtom, (shown) => shown.filter((toast) => toast.key !== key));
  const toast = <EventToast key={key} event={event} onClose={close} />;
  set(eventToastsAtom, (shown) => [...shown, toast]);
  setTimeout(close, DURATION);
}

/**
 * Label and properties are compared with null, so an empty label or a 0 still gets its row.
 */
function EventToast({ event, onClose }: { event: EventRequest; onClose: () => void }) {
  const { category, action, label, properties } = event;
  return (
    <View style={styles.toast}>
      <View style={styles.edge} />
      <View style={styles.text}>
        <Row label="CATEGORY:" value={category} />
        <Row label="ACTION:" value={action} />
        {label != null && <Row label="LABEL:" value={label} />}
        {properties != null && <Row label="PROPERTIES:" value={JSON.stringify(properties)} />}
      </View>
      <QvIcon name={QvIcons.ActionClose} color="white" onPress={onClose} />
    </View>
  );
}

function Row({ label, value }: { label: string; value?: string | number }) {
  return (
    <QvText type={textTypes.body.smallRegular} color="white">
      <QvText type={textTypes.body.smallMedium} color="white">
        {label}
      </QvText>{' '}
      {value}
    </QvText>
  );
}

// What lies below stays within reach: testers go on while they read.
const styles = StyleSheet.create({
  toast: { flexDirection: 'row', backgroundColor: palette.gray900, pointerEvents: 'box-none' },
  edge: { width: 4, backgroundColor: palette.turquoise },
  text: { flex: 1, padding: 12, pointerEvents: 'none' },
});
