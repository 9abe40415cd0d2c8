import { useEffect } from 'react';
import { Modal, type ModalProps, useWindowDimensions } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DialogName } from './DialogName';
import { noteWindow } from './modalWindows';
import { useInsets } from './safeArea';
import { ToastWindow } from './toast/ToastWindow';
import { useOpenOnScreen } from './useOpenOnScreen';
import { useSystemBack } from './useSystemBack';
import { WindowFocus } from './WindowFocus';

interface ModalWindowProps extends ModalProps {
  /** What it shows stands at the lower edge. */
  isSheet?: boolean;
  /** Closes it when another screen covers its own, where no gesture of the user may: else `onRequestClose`. */
  onCovered?: () => void;
}

/** The platform's modal: a window of its own, whose safe areas aren't those of the page below. */
export function ModalWindow({
  children,
  visible = true,
  isSheet,
  onCovered,
  ...rest
}: ModalWindowProps) {
  const insets = useInsets();
  const { width, height } = useWindowDimensions();
  const requestClose = () => rest.onRequestClose?.({} as never);
  const isOpen = useOpenOnScreen(visible, onCovered ?? requestClose);
  useEffect(() => (isOpen ? noteWindow() : undefined), [isOpen]);
  useSystemBack(isOpen, requestClose);
  return (
    <Modal
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      {...rest}
      visible={isOpen}
    >
      <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width, height } }}>
        <DialogName />
        <WindowFocus isVisible={isOpen} />
        {children}
        <ToastWindow isSheet={isSheet} />
      </SafeAreaProvider>
    </Modal>
  );
}
