import { type ComponentType, useEffect, useState } from 'react';

import { hideBootSplash } from '@/core/bootSplashState';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';

import { PlainPage } from '../views/PlainPage';
import { Waiting } from './Waiting';
import { WayOut } from './WayOut';

type Load<Props> = () => Promise<ComponentType<Props>>;

type Loading<Props> =
  | { status: 'loading' }
  | { status: 'failed' }
  | { status: 'ready'; Component: ComponentType<Props> };

interface Code<Props> {
  getKnown: () => Loading<Props>;
  load: () => Promise<Loading<Props>>;
}

/** Loaded when it is first needed; from then on it is there at once. */
function createCode<Props>(load: Load<Props>): Code<Props> {
  let known: Loading<Props> = { status: 'loading' };
  return {
    getKnown: () => known,
    async load() {
      try {
        known = { status: 'ready', Component: await load() };
        return known;
      } catch (failure) {
        // Most are lost connections, and the page says so; a mistake in the code shows only here.
        console.error(failure);
        return { status: 'failed' };
      }
    },
  };
}

function useLoading<Props>({ getKnown, load }: Code<Props>) {
  const [loading, setLoading] = useState(getKnown);

  useEffect(() => {
    if (loading.status === 'loading') load().then(setLoading);
  }, [loading, load]);

  return { loading, tryAgain: () => setLoading({ status: 'loading' }) };
}

function NotLoaded({ tryAgain }: { tryAgain: () => void }) {
  // The start's own screens load behind the splash.
  useEffect(hideBootSplash, []);
  return (
    <WayOut>
      <PlainPage
        message={loc.t('mobile_connection_error_message')}
        buttonText={loc.t('try_again_generic')}
        onPress={tryAgain}
      />
    </WayOut>
  );
}

/** A screen whose code is loaded on the first visit, or before it by `preload`. */
export function lazyScreen<Props extends object>(
  load: Load<Props>,
  Placeholder: ComponentType = Waiting,
) {
  const code = createCode(load);

  function LazyScreen(props: Props) {
    const { loading, tryAgain } = useLoading(code);
    switch (loading.status) {
      case 'loading':
        return <Placeholder />;
      case 'failed':
        return <NotLoaded tryAgain={tryAgain} />;
      case 'ready':
        return <loading.Component {...props} />;
    }
  }
  return Object.assign(LazyScreen, { preload: code.load });
}

const PAUSE = 3000;

/** A part of a screen, loaded when it first shows. Without a connection it comes once there is one. */
export function lazyPart<Props extends object>(
  load: Load<Props>,
  Placeholder: ComponentType<Props> = () => null,
) {
  const code = createCode(load);

  return function LazyPart(props: Props) {
    const { loading, tryAgain } = useLoading(code);
    const hasFailed = loading.status === 'failed';

    useOnChange(hasFailed, () => {
      if (!hasFailed) return;
      const timer = setTimeout(tryAgain, PAUSE);
      return () => clearTimeout(timer);
    });

    if (loading.status !== 'ready') return <Placeholder {...props} />;
    return <loading.Component {...props} />;
  };
}
