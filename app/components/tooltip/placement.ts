/*
 * Turns the anchor's rectangle, the window's size and the insets into absolute styles for the
 * tooltip's box and arrow. The box stands beside the anchor at a gap, and the arrow is centred on
 * the box edge that faces the anchor.
 */
import type { ViewStyle } from 'react-native';

import type { Rectangle } from './useAnchorPosition';

export type TooltipPlacement = 'top' | 'bottom' | 'left';
export type Insets = Record<'top' | 'bottom' | 'left' | 'right', number>;

export const TOOLTIP_WIDTH = 170;
export const ARROW_SIZE = 12;
const GAP = ARROW_SIZE;

interface Place {
  placement: TooltipPlacement;
  anchor: Rectangle;
  window: { width: number; height: number };
  insets: Insets;
}

/** Where the box and the middle of its arrow stand, the box held within the insets. */
export function getTooltipPlace({ placement, anchor, window, insets }: Place) {
  const middle = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  // Moves the arrow back by half its size, so that its centre and not its corner lands on the
  // given point.
  const arrowOffset = -ARROW_SIZE / 2;

  if (placement === 'left') {
    const right = window.width - anchor.x + GAP;
    return {
      box: { right, top: middle.y, transform: [{ translateY: '-50%' }] } as ViewStyle,
      arrow: { right: right + arrowOffset, top: middle.y + arrowOffset } as ViewStyle,
    };
  }
  const rightmost = window.width - insets.right - TOOLTIP_WIDTH;
  // In a window 400 wide with insets of 24, rightmost is 206. An anchor centred at 340 asks for
  // 255 and gets 206, while the arrow stays under the anchor at 334. The left inset wins if both
  // can't be kept.
  const left = Math.max(insets.left, Math.min(middle.x - TOOLTIP_WIDTH / 2, rightmost));
  // For 'top' the distance is taken from the window's bottom, so the box grows upwards and its
  // height need not be known.
  const edge =
    placement === 'top'
      ? { bottom: Math.max(window.height - anchor.y + GAP, insets.bottom) }
      : { top: Math.max(anchor.y + anchor.height + GAP, insets.top) };
  const arrowEdge = Object.fromEntries(
    Object.entries(edge).map(([side, distance]) => [side, distance + arrowOffset]),
  );
  return {
    box: { left, ...edge } as ViewStyle,
    arrow: { left: middle.x + arrowOffset, ...arrowEdge } as ViewStyle,
  };
}
