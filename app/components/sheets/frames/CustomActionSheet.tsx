import {
  type ComponentType,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useRef,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import ActionSheet, {
  type ActionSheetProps,
  type ActionSheetRef,
  ScrollView,
} from 'react-native-actions-sheet';

import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { ToastWindow } from '@/design-system/toast/ToastWindow';

import type { SheetId } from '../ids';
import { addFrame, closeSheet, removeSheet, startClosing } from '../openSheets';
import { SheetLayer } from '../SheetLayer';
import { restorePageScroll } from './pageScroll';

const OVERLAY_OPACITY = 0.2;
// Scrolling back to the start of a long sheet must not close it by a few px too many.
const CLOSING_DRAG = 80;

type FixedPart = ComponentType | ReactElement;

export interface CustomActionSheetProps
  extends Omit<ActionSheetProps, 'id' | 'gestureEnabled' | 'defaultOverlayOpacity'> {
  id: SheetId;
  darkMode?: boolean;
  showCloseButton?: boolean;
  /** False lets the close button float over the content. */
  fixedCloseButton?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  sheetRef?: Ref<ActionSheetRef>;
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
  const handle = useRef<ActionSheetRef>(null);
  const background = darkMode && styles.dark;

  useEffect(() => {
    handle.current?.show();
    return addFrame(id, () => handle.current?.hide());
  }, [id]);

  function setHandle(next: ActionSheetRef | null) {
    handle.current = next;
    if (typeof sheetRef === 'function') return sheetRef(next);
    if (sheetRef) sheetRef.current = next;
  }

  return (
    <ActionSheet
      indicatorStyle={[styles.indicator, darkMode && styles.darkIndicator]}
      useBottomSafeAreaPadding={false}
      springOffset={CLOSING_DRAG}
      {...rest}
      ref={setHandle}
      gestureEnabled
      defaultOverlayOpacity={OVERLAY_OPACITY}
      containerStyle={StyleSheet.flatten([styles.container, background, containerStyle])}
      ExtraOverlayComponent={
        <>
          <ToastWindow />
          <SheetLayer />
        </>
      }
      onBeforeClose={(data) => {
        startClosing(id);
        onBeforeClose?.(data);
      }}
      onClose={(data) => {
        onClose?.(data);
        restorePageScroll();
        removeSheet(id);
      }}
    >
      <View style={[styles.content, background, contentStyle]}>
        {draw(HeaderComponent)}
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
          {showCloseButton && (
            <View style={[styles.closeRow, !fixedCloseButton && styles.floating]}>
              <QvIcon
                name="action-negative-filled"
                size="md"
                color={darkMode ? 'white' : 'gray500'}
                onPress={() => closeSheet(id)}
              />
            </View>
          )}
          {children}
        </ScrollView>
        {draw(BottomComponent)}
      </View>
    </ActionSheet>
  );
}

function draw(Part?: FixedPart) {
  if (!Part || isValidElement(Part)) return Part;
  const Component = Part as ComponentType;
  return <Component />;
}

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
