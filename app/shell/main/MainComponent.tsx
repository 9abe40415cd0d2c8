/*
 * Draws the app's root, with the error boundary outermost and the router innermost. Two effects
 * run beside it: one starts the app-wide listeners on mount, the other asks for push permission
 * once the boot splash has gone.
 */
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { isBootSplashVisibleAtom } from '@/core/bootSplashState';
import { isTablet } from '@/platform/device';
import { lockToPortrait } from '@/platform/orientation';

import { ErrorBoundary } from './ErrorBoundary';
import { SetupRouter } from './SetupRouter';
import { StatusBarArea } from './StatusBarArea';
import { setup } from './setup';

/**
 * The permission code is loaded only when it is first asked for, not with the root.
 */
async function askForPushPermission() {
  const { requestPushNotificationsPermissions } = await import('@/store/notifications/permission');
  await requestPushNotificationsPermissions();
}

export function MainComponent() {
  const isBootSplashVisible = useAtomValue(isBootSplashVisibleAtom);

  useEffect(() => {
    if (!isBootSplashVisible) askForPushPermission().catch(() => undefined);
  }, [isBootSplashVisible]);

  useEffect(() => {
    const cleanUp = setup();
    if (!isTablet) lockToPortrait().catch(() => undefined);
    // React calls this on unmount, which ends the listeners that `setup` started.
    return cleanUp;
  }, []);

  return (
    <ErrorBoundary>
      <StatusBarArea>
        <SetupRouter />
      </StatusBarArea>
    </ErrorBoundary>
  );
}
