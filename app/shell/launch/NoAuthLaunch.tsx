import { useRef, useState } from 'react';

import { LaunchErrorPage } from '@/components/errorPage/LaunchErrorPage';
import { Waiting } from '@/components/loading/Waiting';
import { showBootSplash } from '@/core/bootSplashState';
import { useOnMount } from '@/core/effects';
import { restoreTokensInStateMMKV } from '@/core/session/storedTokens';

import { handleDetermineRedirect } from './determineRedirect';
import { useTellDelay } from './useTellDelay';

/** The launch without an app lock: the stored token set is there at once. */
export function NoAuthLaunch() {
  const [message, setMessage] = useState('');
  const underWay = useRef<Promise<void>>(undefined);

  // One that takes long is waited for again: a second one would spend the same token.
  function launch() {
    underWay.current ??= handleDetermineRedirect({
      restoreTokensInState: restoreTokensInStateMMKV,
      setErrorMessage: setMessage,
    }).finally(() => {
      underWay.current = undefined;
    });
  }

  useOnMount(() => {
    launch();
  });

  useTellDelay(!message, setMessage);

  const onClickReload = () => {
    setMessage('');
    showBootSplash();
    launch();
  };

  if (!message) return <Waiting />;
  return <LaunchErrorPage message={message} onClickReload={onClickReload} />;
}
