import { Dimensions, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { EventToastHost } from '@/components/eventToasts/EventToastHost';
import { BottomSheets } from '@/components/sheets/BottomSheets';
import { registerSheets } from '@/components/sheets/registry';
import { PlainPage } from '@/components/views/PlainPage';
import { ToastHost } from '@/design-system/toast/ToastHost';
import { GestureRoot } from '@/platform/gestureRoot';

import { AnimatedBootSplash } from './bootSplash/AnimatedBootSplash';
import { MainComponent } from './main/MainComponent';
import { featureSheets } from './screens/sheets';
import { useStartUp } from './useStartUp';

// A call, not an import for its effect alone: the browser build leaves such imports out.
registerSheets(featureSheets);

/** Browsers only tell them after a first drawing, which would be an empty one. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The root of everything on screen. Until it is ready, the system's launch picture stays. */
export function AppContainer() {
  const { startUp, onRetry } = useStartUp();

  switch (startUp.status) {
    case 'starting':
      return null;
    case 'failed':
      // The texts themselves may be what could not be loaded.
      return (
        <PlainPage
          message="The app could not be loaded. Please check your connection."
          buttonText="Try again"
          onPress={onRetry}
        />
      );
    case 'ready':
      return (
        <SafeAreaProvider initialMetrics={metrics}>
          <GestureRoot style={styles.fill}>
            <ToastHost placement="bottom" offset={20}>
              <MainComponent />
              <BottomSheets />
            </ToastHost>
            <EventToastHost />
            <AnimatedBootSplash />
          </GestureRoot>
        </SafeAreaProvider>
      );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
