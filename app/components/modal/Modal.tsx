import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Backdrop } from '@/design-system/Backdrop';
import { getColorWithOpacity } from '@/design-system/colors';
import { ModalWindow } from '@/design-system/ModalWindow';
import { palette } from '@/design-system/palette';

import { isCompact } from './isCompact';
import { ModalContextProvider } from './ModalContext';

interface ModalProps {
  /** Lets it be a card over a backdrop where the device has the room for one. */
  responsive?: boolean;
  visible?: boolean;
  /** Asked for by the system's back action and by a tap beside the card. */
  onRequestClose?: () => void;
  /** Names it to screen readers where it has no heading. */
  label?: string;
  children?: ReactNode;
}

export function Modal({
  responsive,
  visible = false,
  onRequestClose,
  label,
  children,
}: ModalProps) {
  const compact = isCompact(responsive);
  const opening = useOpeningCount(visible);
  return (
    <ModalContextProvider responsive={responsive}>
      <ModalWindow
        transparent
        visible={visible}
        aria-label={label}
        animationType={compact ? 'fade' : 'slide'}
        onRequestClose={() => onRequestClose?.()}
      >
        <View style={compact ? styles.layer : styles.page}>
          {compact && <Backdrop onPress={() => onRequestClose?.()} style={styles.backdrop} />}
          <View style={compact ? styles.card : styles.fill}>
            <Fragment key={opening}>{children}</Fragment>
          </View>
        </View>
      </ModalWindow>
    </ModalContextProvider>
  );
}

/** Content starts afresh at each opening, even while the window still slides out. */
function useOpeningCount(visible: boolean) {
  const [last, setLast] = useState({ visible, count: 0 });
  if (last.visible !== visible) setLast({ visible, count: last.count + Number(visible) });
  return last.count;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { width: '100%', height: '100%', backgroundColor: palette.white },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: getColorWithOpacity(palette.black, 0.8),
  },
  card: {
    width: '100%',
    maxWidth: 496,
    minHeight: 300,
    maxHeight: 600,
    flexShrink: 1,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: palette.white,
  },
});
