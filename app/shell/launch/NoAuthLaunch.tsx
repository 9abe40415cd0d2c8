import { useEffect, useState } from 'react';

import { restoreTokensInStateMMKV } from '@/auth/storedTokens';
import { LaunchErrorPage } from '@/components/errorPage/LaunchErrorPage';
import { Waiting } from '@/components/loading/Waiting';
import { showBootSplash } from '../bootSplashState';
import { handleDetermineRedirect } from './determineRedirect';

/** The launch without an app lock: the stored token set is there at once. */
export function NoAuthLaunch() {
  const [message, setMessage] = useState('');

  const launch = () =>
    handleDetermineRedirect({
      restoreTokensInState: restoreTokensInStateMMKV,
      setErrorMessage: setMessage,
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each launch screen launches once
  useEffect(() => {
    launch();
  }, []);

  const onClickReload = () => {
    setMessage('');
    showBootSplash();
    launch();
  };

  if (!message) return <Waiting />;
  return <LaunchErrorPage message={message} onClickReload={onClickReload} />;
}
