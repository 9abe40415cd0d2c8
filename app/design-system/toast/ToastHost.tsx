import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccessibilityInfo, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { onHideToast, onToast, type ToastRecord } from '@/core/toastChannel';
import { navigationRef } from '@/navigation/reference';

import { useInsets } from '../safeArea';
import { isIOS, isString } from '../utilities';
import { QvToast } from './QvToast';
import { type DrawToast, ToastWindows } from './ToastWindow';

type Placement = NonNullable<ToastRecord['placement']>;

interface ToastHostProps {
  children?: ReactNode;
  placement?: Placement;
  /** Distance from the edge of what the system leaves free, in px. */
  offset?: number;
}

interface ShownToast {
  since: number;
  /** Tells two toasts with the same id apart, so that the second one starts anew. */
  key: number;
  record: ToastRecord;
}

/** What a screen offers at its lower edge, as the add button or its main action, stays in reach. */
const ROOM_FOR_ACTIONS = 72;

/** From the upper edge: the tallest sheets leave a tenth of the window. */
const ABOVE_SHEET = 8;

/** In ms. What came just before a change of screen tells of that, or of the new one. */
const JUST_NOW = 1000;

let lastKey = 0;

function useScreenChange(onChange: () => void) {
  const screen = useRef<string>(undefined);
  const follow = useEffectEvent(() => {
    const key = navigationRef.getCurrentRoute()?.key;
    if (key !== screen.current) onChange();
    screen.current = key;
  });
  useEffect(() => navigationRef.addListener('state', () => follow()), []);
}

/**
 * Shows the newest toast: it takes the place of one that is still on screen. Who goes on to another screen
 * leaves it behind.
 */
export function ToastHost({
  children,
  placement: startPlacement = 'bottom',
  offset = 60,
}: ToastHostProps) {
  const [placement, setPlacement] = useState(startPlacement);
  const [shown, setShown] = useState<ShownToast | null>(null);

  const show = useEffectEvent((record: ToastRecord) => {
    if (shown && record.isMinor) return;
    if (record.placement) setPlacement(record.placement);
    lastKey += 1;
    setShown({ key: lastKey, record, since: Date.now() });
    // Other platforms read the live region below by themselves.
    if (isIOS && isString(record.message)) {
      AccessibilityInfo.announceForAccessibility(record.message);
    }
  });
  useEffect(() => onToast((record) => show(record)), []);
  useEffect(
    () =>
      onHideToast((id) =>
        setShown((current) => (id && current?.record.id !== id ? current : null)),
      ),
    [],
  );

  const forgetEarlier = () =>
    setShown((current) => (current && Date.now() - current.since > JUST_NOW ? null : current));
  useScreenChange(forgetEarlier);

  function close({ key, record }: ShownToast) {
    record.onClose?.();
    setShown((current) => (current?.key === key ? null : current));
  }

  const insets = useInsets();
  const edges = {
    top: { top: offset + insets.top },
    bottom: { bottom: offset + insets.bottom + ROOM_FOR_ACTIONS },
    aboveSheet: { top: ABOVE_SHEET + insets.top },
  };
  const drawToast: DrawToast = (isAboveSheet) => (
    <KeyboardAvoidingView
      behavior="position"
      style={[styles.column, edges[isAboveSheet ? 'aboveSheet' : placement]]}
      contentContainerStyle={styles.content}
    >
      <View aria-live="polite" style={styles.content}>
        {shown && (
          <QvToast
            {...shown.record}
            placement={isAboveSheet ? 'top' : placement}
            id={shown.record.id ?? `toast-${shown.key}`}
            key={shown.key}
            onClose={() => close(shown)}
          />
        )}
      </View>
    </KeyboardAvoidingView>
  );
  return <ToastWindows drawToast={drawToast}>{children}</ToastWindows>;
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    left: '10%',
    right: '10%',
    zIndex: 999,
    pointerEvents: 'box-none',
  },
  content: { alignItems: 'center', pointerEvents: 'box-none' },
});
