import { type ReactNode, useEffect, useState } from 'react';
import { AccessibilityInfo, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { onHideToast, onToast, type ToastRecord } from '@/core/toastChannel';

import { useInsets } from '../safeArea';
import { isIOS, isString } from '../utilities';
import { QvToast } from './QvToast';
import { ToastWindows } from './ToastWindow';

type Placement = NonNullable<ToastRecord['placement']>;

interface ToastHostProps {
  children?: ReactNode;
  placement?: Placement;
  /** Distance from the edge of what the system leaves free, in px. */
  offset?: number;
}

interface ShownToast {
  /** Tells two toasts with the same id apart, so that the second one starts anew. */
  key: number;
  record: ToastRecord;
}

/** What a screen offers at its lower edge, as the add button or its main action, stays in reach. */
const ROOM_FOR_ACTIONS = 72;

let lastKey = 0;

/** Shows the newest toast: it takes the place of one that is still on screen. */
export function ToastHost({
  children,
  placement: startPlacement = 'bottom',
  offset = 60,
}: ToastHostProps) {
  const [placement, setPlacement] = useState(startPlacement);
  const [shown, setShown] = useState<ShownToast | null>(null);

  useEffect(
    () =>
      onToast((record) => {
        if (record.placement) setPlacement(record.placement);
        lastKey += 1;
        setShown({ key: lastKey, record });
        // Other platforms read the live region below by themselves.
        if (isIOS && isString(record.message)) {
          AccessibilityInfo.announceForAccessibility(record.message);
        }
      }),
    [],
  );
  useEffect(
    () =>
      onHideToast((id) =>
        setShown((current) => (id && current?.record.id !== id ? current : null)),
      ),
    [],
  );

  function close({ key, record }: ShownToast) {
    record.onClose?.();
    setShown((current) => (current?.key === key ? null : current));
  }

  const insets = useInsets();
  const edge =
    placement === 'top'
      ? { top: offset + insets.top }
      : { bottom: offset + insets.bottom + ROOM_FOR_ACTIONS };
  const toast = (
    <KeyboardAvoidingView
      behavior="position"
      style={[styles.column, edge]}
      contentContainerStyle={styles.content}
    >
      <View aria-live="polite" style={styles.content}>
        {shown && (
          <QvToast
            placement={placement}
            {...shown.record}
            id={shown.record.id ?? `toast-${shown.key}`}
            key={shown.key}
            onClose={() => close(shown)}
          />
        )}
      </View>
    </KeyboardAvoidingView>
  );
  return <ToastWindows toast={toast}>{children}</ToastWindows>;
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
