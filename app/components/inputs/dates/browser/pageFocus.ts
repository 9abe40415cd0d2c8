import type { RefObject } from 'react';
import type { TextInput, View, ViewStyle } from 'react-native';

import { focusInWindow } from '@/design-system/focusInWindow';

import { CARD_WIDTH } from '../PickerFrame';

const WIDE = 600;
const GAP = 4;
/** The taller of the pickers. */
const CARD_HEIGHT = 430;

/** On a wide page a picker opens beside the control that opened it, which still has the focus. */
export function placeBesideFocus(): ViewStyle | undefined {
  const opener = document.activeElement;
  const { innerWidth, innerHeight } = window;
  if (!opener || opener === document.body || innerWidth < WIDE) return undefined;

  const { left, top, bottom } = opener.getBoundingClientRect();
  const place: ViewStyle = {
    position: 'absolute',
    left: Math.max(GAP, Math.min(left, innerWidth - CARD_WIDTH - GAP)),
  };
  if (bottom + GAP + CARD_HEIGHT <= innerHeight) return { ...place, top: bottom + GAP };
  if (top - GAP - CARD_HEIGHT >= 0) return { ...place, bottom: innerHeight - top + GAP };
  return { ...place, bottom: GAP };
}

/** The cell that the keys start from, as its picker opens. */
export function focusCell(cell: RefObject<View | null>) {
  focusInWindow(() => cell.current as unknown as HTMLElement | null);
}

/** Selects the field's text, so that the key being pressed replaces it. */
export function focusForTyping(input: TextInput | null) {
  const host = input as unknown as HTMLInputElement | null;
  host?.focus();
  host?.select();
}
