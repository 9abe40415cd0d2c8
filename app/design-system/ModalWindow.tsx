import { useEffect } from 'react';
import { Modal, type ModalProps, useWindowDimensions } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DialogName } from './DialogName';
import { noteWindow } from './modalWindows';
import { useInsets } from './safeArea';
import { ToastWindow } from './toast/ToastWindow';
import { useSystemBack } from './useSystemBack';

/** The platform's modal: a window of its own, whose safe areas aren't those of the page below. */
export function ModalWindow({ children, ...rest }: ModalProps) {
  const insets = useInsets();
  const { width, height } = useWindowDimensions();
  const isVisible = Boolean(rest.visible);
  useEffect(() => (isVisible ? noteWindow() : undefined), [isVisible]);
  useSystemBack(isVisible, () => rest.onRequestClose?.({} as never));
  return (
    <Modal statusBarTranslucent supportedOrientations={['portrait', 'landscape']} {...rest}>
      <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width, height } }}>
        <DialogName />
        {children}
        <ToastWindow />
      </SafeAreaProvider>
    </Modal>
  );
}
