import { useEffect } from 'react';
import { View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system';
import { hideBootSplash } from '@/shell/bootSplashState';

import { useLogin } from './useLogin';

export function LoginScreen() {
  const { isLoading, onLogin } = useLogin();
  useEffect(hideBootSplash, []);

  return (
    <View style={{ flex: 1, justifyContent: 'center', padding: 24 }}>
      <QvButton isLoading={isLoading} onPress={onLogin} testID="login-button">
        {loc.t('mobile_login_main_screen_cta_continue_to_login')}
      </QvButton>
    </View>
  );
}
