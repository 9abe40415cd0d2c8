/*
 * Draws the browser's sheet on the shared Modal, with the same props and ref handle as the phones'
 * one. Visibility is local state: hide runs onBeforeClose and turns it off, and onClose follows
 * once the Modal reports that it is hidden.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Modal } from '@/design-system/Modal';

import type { SheetWindowProps } from './sheetWindowProps';

export { ScrollView as SheetScrollView } from 'react-native';

const OVERLAY_OPACITY = 0.2;

/**
 * Slides in when it is mounted. The phones' library would bring a megabyte of gestures and
 * animations into the browser.
 */
export function SheetWindow({
  containerStyle,
  indicatorStyle,
  canDrag,
  onBeforeClose,
  onClose,
  overlay,
  ref,
  children,
}: SheetWindowProps) {
  const [isVisible, setIsVisible] = useState(true);

  function hide() {
    // A repeated call after the state has changed must not run onBeforeClose again.
    if (!isVisible) return;
    onBeforeClose?.();
    setIsVisible(false);
  }
  // Rebuilt at each render, as hide reads isVisible from its own render; a handle kept from the
  // first would see true for good.
  useImperativeHandle(ref, () => ({ hide }));

  return (
    <Modal
      isVisible={isVisible}
      onClose={hide}
      onHidden={onClose}
      canSwipe={canDrag}
      backdropOpacity={OVERLAY_OPACITY}
      sheetStyle={[styles.sheet, containerStyle]}
    >
      <View style={[styles.indicator, indicatorStyle]} />
      {children}
      {overlay}
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    height: 'auto',
    maxHeight: '100%',
    alignSelf: 'center',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  indicator: { alignSelf: 'center', borderRadius: 2 },
});
