import { useEffect, useRef, useState } from 'react';

import { restoreTokensInStateMMKV } from '@/auth/storedTokens';
import { LaunchErrorPage } from '@/components/errorPage/LaunchErrorPage';
import { Waiting } from '@/components/loading/Waiting';
import { loc } from '@/core/localisation';
import { showBootSplash } from '../bootSplashState';
import { handleDetermineRedirect } from './determineRedirect';

/** Nobody looks longer at a splash without learning what is the matter. */
const PATIENCE = 20_000;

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

  // biome-ignore lint/correctness/useExhaustiveDependencies: each launch screen launches once
  useEffect(() => {
    launch();
  }, []);

  useEffect(() => {
    if (message) return;
    const tellDelay = () => setMessage(loc.t('mobile_connection_error_message'));
    const timer = setTimeout(tellDelay, PATIENCE);
    return () => clearTimeout(timer);
  }, [message]);

  const onClickReload = () => {
    setMessage('');
    showBootSplash();
    launch();
  };

  if (!message) return <Waiting />;
  return <LaunchErrorPage message={message} onClickReload={onClickReload} />;
}
