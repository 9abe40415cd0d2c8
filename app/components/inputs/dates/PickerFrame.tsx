/*
 * Shows a picker in a card within a modal window, above a cancel and a confirm link. It has no
 * state of being open: the owner mounts it to show it and must take it away after either answer.
 * The link, a press beside the card and the system's request to close, such as Android's back
 * button, all end in `onCancel`.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { getColorWithOpacity } from '@/design-system/colors';
import { ModalWindow } from '@/design-system/ModalWindow';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';

interface PickerFrameProps {
  cancelText: string;
  confirmText: string;
  onCancel: () => void;
  onConfirm: () => void;
  /**
   * Blocks the confirm link alone; cancelling stays possible.
   */
  canConfirm?: boolean;
  onShow?: () => void;
  /** Puts the card elsewhere than in the middle. */
  place?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card over the screen, with the two answers below the picker. */
export function PickerFrame({
  cancelText,
  confirmText,
  onCancel,
  onConfirm,
  canConfirm = true,
  onShow,
  place,
  children,
}: PickerFrameProps) {
  // The backdrop comes before the card and so lies beneath it, which leaves it the presses outside
  // the card. It is hidden from screen readers, which have the cancel link for the same purpose. A
  // card with its own `place` leaves the screen undimmed.
  return (
    <ModalWindow transparent onRequestClose={onCancel} onShow={onShow}>
      <View style={styles.page}>
        <Pressable
          accessible={false}
          focusable={false}
          testID="picker-backdrop"
          onPress={onCancel}
          style={[StyleSheet.absoluteFill, !place && styles.dimmed]}
        />
        <View style={[styles.card, place]}>
          <ScrollView style={styles.picker}>{children}</ScrollView>
          <View style={styles.answers}>
            <QvLink variant="secondary" testID="picker-cancel" onPress={onCancel}>
              {cancelText}
            </QvLink>
            <QvLink
              emphasis="medium"
              testID="picker-confirm"
              disabled={!canConfirm}
              onPress={onConfirm}
            >
              {confirmText}
            </QvLink>
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * An upper bound in effect: on a narrower page `maxWidth` shrinks the card.
 */
export const CARD_WIDTH = 328;

/**
 * The card can't outgrow the page, and the picker's part shrinks and scrolls, which keeps the
 * answers in view on a low screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: getColorWithOpacity('black', 0.4) },
  card: {
    width: CARD_WIDTH,
    maxWidth: '100%',
    maxHeight: '100%',
    borderRadius: 8,
    backgroundColor: palette.white,
    boxShadow: `0 4px 24px ${getColorWithOpacity('gray900', 0.24)}`,
  },
  // Below the last row there is room for its focus ring.
  picker: { flexGrow: 0, flexShrink: 1, padding: 12, paddingBottom: 4 },
  answers: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 24,
    paddingVertical: 4,
    paddingHorizontal: 20,
  },
});
