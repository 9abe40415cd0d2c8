import { useEffect, useState } from 'react';

import { lazyScreen } from '@/components/loading/lazyScreen';
import { dropOpenSheets } from '@/components/sheets/openSheets';
import { getIsSecurityEnabled } from '@/core/session/lockFlags';

import { NoAuthLaunch } from './NoAuthLaunch';

/** It greets the user by the name that the store knows. */
const AuthLaunch = lazyScreen(async () => {
  const [{ getStoreClient }, { AuthLaunch }] = await Promise.all([
    import('@/store'),
    import('./AuthLaunch'),
  ]);
  await getStoreClient();
  return AuthLaunch;
});

/** Decides where the user belongs, whenever that has to be decided anew. */
export function LaunchScreen() {
  const [isLocked, setIsLocked] = useState<boolean>();

  // Read once: the lock that a logout removes must not start a second launch.
  useEffect(() => {
    dropOpenSheets();
    getIsSecurityEnabled().then(setIsLocked);
  }, []);

  if (isLocked === undefined) return null;
  return isLocked ? <AuthLaunch /> : <NoAuthLaunch />;
}
