/*
 * Draws a sheet with the native action sheet library and opens it from an effect, since mounting
 * alone doesn't show it. The owner closes it through the ref, whose hide passes the call on to the
 * library's sheet. The remaining props go to the library first, so the ones set here win over
 * them.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import ActionSheet, { type ActionSheetRef } from 'react-native-actions-sheet';
import { CloseRequestType } from 'react-native-actions-sheet/dist/src/types';

import { ToastWindow } from '@/design-system/toast/ToastWindow';

import type { SheetWindowProps } from './sheetWindowProps';

export { ScrollView as SheetScrollView } from 'react-native-actions-sheet';

const OVERLAY_OPACITY = 0.2;
const CLOSING_DRAG = 80;

/** Slides in when it is mounted. */
export function SheetWindow({ containerStyle, canDrag, overlay, ref, ...rest }: SheetWindowProps) {
  const sheet = useRef<ActionSheetRef>(null);
  useImperativeHandle(ref, () => ({ hide: () => sheet.current?.hide() }));
  // The empty list keeps later renders from calling show again.
  useEffect(() => sheet.current?.show(), []);

  return (
    <ActionSheet
      {...rest}
      ref={sheet}
      gestureEnabled
      defaultOverlayOpacity={OVERLAY_OPACITY}
      onRequestClose={(request) => request !== CloseRequestType.SWIPE || canDrag()}
      springOffset={CLOSING_DRAG}
      useBottomSafeAreaPadding={false}
      containerStyle={StyleSheet.flatten(containerStyle)}
      ExtraOverlayComponent={
        <>
          <ToastWindow isSheet />
          {overlay}
        </>
      }
    />
  );
}
