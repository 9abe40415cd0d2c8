/*
 * Puts a sheet's content into a window with a scrolling middle and optional fixed parts above and
 * below. The key from `SheetKeyContext` ties the frame to its entry among the open sheets: it
 * registers a way to hide itself, reports when closing starts, and removes the entry at the end.
 * The window's overlay is another `SheetLayer`, which draws the next sheet from within this one.
 * Scroll offsets are kept in refs and decide whether a touch may drag the sheet.
 */
import {
  type ComponentType,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';

import type { SheetId } from '../ids';
import { addFrame, closeSheet, removeSheet, startClosing } from '../openSheets';
import { SheetKeyContext, SheetLayer } from '../SheetLayer';
import { SheetScrollView, SheetWindow } from './SheetWindow';
import { ListOffsetContext } from './scrollOffset';
import type { SheetHandle, SheetWindowProps } from './sheetWindowProps';

type FixedPart = ComponentType | ReactElement;

/**
 * The omitted props are set by the frame itself; callers get at the handle through `sheetRef`
 * instead of `ref`.
 */
export interface CustomActionSheetProps
  extends Omit<SheetWindowProps, 'overlay' | 'indicatorStyle' | 'canDrag' | 'ref'> {
  id: SheetId;
  darkMode?: boolean;
  showCloseButton?: boolean;
  /** False lets the close button float over the content. */
  fixedCloseButton?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  sheetRef?: Ref<SheetHandle>;
  /** These two keep their place while the content scrolls. */
  HeaderComponent?: FixedPart;
  BottomComponent?: FixedPart;
  children?: ReactNode;
}

/** The frame that every sheet draws itself in. */
export function CustomActionSheet({
  id,
  darkMode = false,
  showCloseButton = true,
  fixedCloseButton = true,
  contentStyle,
  containerStyle,
  sheetRef,
  HeaderComponent,
  BottomComponent,
  children,
  onBeforeClose,
  onClose,
  ...rest
}: CustomActionSheetProps) {
  const key = useContext(SheetKeyContext) ?? 0;
  const handle = useRef<SheetHandle>(null);
  const offset = useRef(0);
  const listOffset = useRef(0);
  const offsetAtTouch = useRef(0);
  const background = darkMode && styles.dark;
  useImperativeHandle(sheetRef, () => ({ hide: () => handle.current?.hide() }));
  // What `addFrame` returns serves as the cleanup, so it runs when the frame goes or its key
  // changes. The handle is read at the time of the call, not when registering.
  useEffect(() => addFrame(key, () => handle.current?.hide()), [key]);

  // Runs in the capture phase, before an inner view can claim the touch, and returns false to
  // leave the touch to it. With the frame at 0 and an inner list at 120 it keeps 120, so `canDrag`
  // says no for the whole gesture, even once the list is back at 0.
  function rememberOffset() {
    offsetAtTouch.current = Math.max(offset.current, listOffset.current);
    return false;
  }

  return (
    <SheetWindow
      {...rest}
      ref={handle}
      indicatorStyle={[styles.indicator, darkMode && styles.darkIndicator]}
      containerStyle={[styles.container, background, containerStyle]}
      overlay={<SheetLayer />}
      // Who scrolls back to the start of a form must not lose it.
      canDrag={() => offsetAtTouch.current <= 0}
      onBeforeClose={() => {
        startClosing(key);
        onBeforeClose?.();
      }}
      onClose={() => {
        // The caller's handler runs before the entry is removed, so it still finds the sheet among
        // the open ones.
        onClose?.();
        removeSheet(key);
      }}
    >
      <View
        onStartShouldSetResponderCapture={rememberOffset}
        style={[styles.content, background, contentStyle]}
      >
        {draw(HeaderComponent)}
        <SheetScrollView
          keyboardShouldPersistTaps="handled"
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
          scrollEventThrottle={16}
          style={styles.scroll}
        >
          {showCloseButton && (
            <View style={[styles.closeRow, !fixedCloseButton && styles.floating]}>
              <QvIcon
                name="action-negative-filled"
                size="md"
                color={darkMode ? 'white' : 'gray500'}
                accessibilityLabel={loc.t('close')}
                onPress={() => closeSheet(id)}
              />
            </View>
          )}
          <ListOffsetContext value={listOffset}>{children}</ListOffsetContext>
        </SheetScrollView>
        {draw(BottomComponent)}
      </View>
    </SheetWindow>
  );
}

/**
 * An element is returned as it is, with the props it was given; a component type is rendered
 * without props.
 */
function draw(Part?: FixedPart) {
  if (!Part || isValidElement(Part)) return Part;
  const Component = Part as ComponentType;
  return <Component />;
}

/**
 * The scroll part may shrink but not grow: short content keeps the sheet low, and long content
 * scrolls while the header and bottom part stay in view.
 */
const styles = StyleSheet.create({
  container: { maxWidth: 640, backgroundColor: palette.white },
  dark: { backgroundColor: palette.gray900 },
  indicator: { width: 40, height: 4, marginVertical: 8, backgroundColor: palette.gray300 },
  darkIndicator: { backgroundColor: palette.gray600 },
  content: {
    flexShrink: 1,
    maxHeight: '100%',
    paddingTop: 0,
    paddingRight: 16,
    paddingBottom: 58,
    paddingLeft: 16,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: palette.white,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  closeRow: { alignItems: 'flex-end', marginBottom: 16, zIndex: 1, right: 0 },
  floating: { position: 'absolute' },
});
