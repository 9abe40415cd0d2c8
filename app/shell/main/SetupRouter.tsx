/*
 * Puts the app's routes into the navigation container, which reports each change of its state to
 * the breadcrumb code for error reports.
 */
import { DefaultTheme } from '@react-navigation/native';

import { palette } from '@/design-system/palette';
import { navigationRef } from '@/navigation';
import { NavigationContainer } from '@/platform/navigationContainer';

import { Routes } from '../Routes';
import { onRouterStateChange } from './breadcrumb';

/**
 * `colors` is spread again because naming it replaces the default set whole.
 */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: palette.white, primary: palette.blue },
};

export function SetupRouter() {
  return (
    <NavigationContainer ref={navigationRef} theme={theme} onStateChange={onRouterStateChange}>
      <Routes />
    </NavigationContainer>
  );
}
