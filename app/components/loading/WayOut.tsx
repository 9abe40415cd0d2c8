import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';

import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

/** For a screen that isn't there yet, nor its own header: who doesn't want to wait for it goes back. */
export function WayOut({ children }: { children: ReactNode }) {
  const navigation = useContext(NavigationContext);
  // Between tabs one goes by the tab bar.
  const isPushed = navigation?.getState().type !== 'tab' && navigation?.canGoBack();
  return (
    <View style={{ flex: 1 }}>
      {isPushed && <QvScreenHeader align="left" safeArea onGoBack={popScreen} />}
      {children}
    </View>
  );
}
