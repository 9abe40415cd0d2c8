/*
 * Points a box of text at a control by drawing the control a second time above a half-transparent
 * backdrop. CustomTooltip renders the children in place and has useAnchorPosition measure them;
 * until that yields a rectangle, no modal is mounted. Then Tooltip opens in the modal, lays a copy
 * of the children over the measured spot and gets the places of box and arrow from
 * getTooltipPlace. Closing is up to the parent: onClose passes on the request, and the tooltip
 * goes once isVisible turns false.
 */
import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { getColorWithOpacity } from '@/design-system/colors';
import { ModalWindow } from '@/design-system/ModalWindow';
import { type ColorValue, palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import {
  ARROW_SIZE,
  getTooltipPlace,
  type Insets,
  TOOLTIP_WIDTH,
  type TooltipPlacement,
} from './placement';
import { type Rectangle, useAnchorPosition } from './useAnchorPosition';

interface CustomTooltipProps {
  /** The control that the tooltip points at. It stays pressable and doesn't close the tooltip. */
  children: ReactNode;
  title: string;
  isVisible?: boolean;
  placement?: TooltipPlacement;
  displayInsets?: Insets;
  backgroundColor?: ColorValue;
  /** Asked for by a press outside and by the system's back. */
  onClose?: () => void;
}

const INSETS: Insets = { top: 24, bottom: 24, left: 24, right: 24 };
const BACKDROP = getColorWithOpacity('white', 0.5);

/** Walks a newcomer to a control; appears once the control has come to rest. */
export function CustomTooltip({ children, isVisible = false, ...rest }: CustomTooltipProps) {
  // The wrapper that holds this ref is marked as not collapsable, because Android may otherwise
  // flatten a plain view away and leave nothing to measure.
  const anchor = useRef<View>(null);
  const position = useAnchorPosition(anchor, isVisible);
  return (
    <>
      <View ref={anchor} collapsable={false}>
        {children}
      </View>
      {position && (
        <ModalWindow visible transparent animationType="fade" onRequestClose={rest.onClose}>
          <Tooltip {...rest} anchor={position}>
            {children}
          </Tooltip>
        </ModalWindow>
      )}
    </>
  );
}

type TooltipProps = Omit<CustomTooltipProps, 'isVisible'> & { anchor: Rectangle };

function Tooltip({
  children,
  title,
  anchor,
  placement = 'top',
  displayInsets = INSETS,
  backgroundColor = BACKDROP,
  onClose,
}: TooltipProps) {
  const window = useSafeAreaFrame();
  const place = getTooltipPlace({ placement, anchor, window, insets: displayInsets });
  // The children are mounted a second time at these coordinates, so state kept inside them is not
  // shared with the originals. Later siblings are drawn on top, hence the order: backdrop, copy,
  // arrow, box.
  const { x: left, y: top, width, height } = anchor;
  return (
    <>
      <Pressable
        accessible={false}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor }]}
      />
      <View style={[styles.floating, { left, top, width, height }]}>{children}</View>
      <View style={[styles.floating, styles.arrow, place.arrow]} />
      <View style={[styles.floating, styles.box, place.box]} accessibilityLiveRegion="polite">
        <QvText type={textTypes.body.smallRegular} color="white">
          {title}
        </QvText>
      </View>
    </>
  );
}

/**
 * The arrow is a square turned by 45 degrees in the box's colour. Half of it lies beneath the box,
 * so just a tip shows.
 */
const styles = StyleSheet.create({
  floating: { position: 'absolute' },
  box: {
    width: TOOLTIP_WIDTH,
    padding: 12,
    borderRadius: 4,
    backgroundColor: palette.gray900,
  },
  arrow: {
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    transform: [{ rotate: '45deg' }],
    backgroundColor: palette.gray900,
  },
});
