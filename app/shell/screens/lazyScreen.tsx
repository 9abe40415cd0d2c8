/*
 * Wraps a function that loads a component into a component that shows a waiting page, an error
 * page with a retry button or the loaded screen.
 */
import { type ComponentType, useEffect, useState } from 'react';

import { loc } from '@/core/localisation';

import { PlainPage } from '../PlainPage';
import { Waiting } from '../Waiting';

type Loading<Props> =
  { status: 'loading' } | { status: 'failed' } | { status: 'ready'; Screen: ComponentType<Props> };

/** A screen whose code is loaded on the first visit. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  // Shared by all mounts of this screen: once loaded, later visits draw it at once. A failure
  // isn't kept here, so a new mount tries again.
  let known: Loading<Props> = { status: 'loading' };

  // biome-ignore lint/correctness/noComponentHookFactories: made once, as its table is loaded
  return function LazyScreen(props: Props) {
    const [loading, setLoading] = useState(() => known);

    useEffect(() => {
      // Retrying sets a new 'loading' state, which runs this effect again; the other two states
      // stop here.
      if (loading.status !== 'loading') return;
      load().then(
        (Screen) => {
          known = { status: 'ready', Screen };
          setLoading(known);
        },
        () => setLoading({ status: 'failed' }),
      );
    }, [loading]);

    switch (loading.status) {
      case 'loading':
        return <Waiting />;
      case 'failed':
        return (
          <PlainPage
            message={loc.t('mobile_connection_error_message')}
            buttonText={loc.t('try_again_generic')}
            onPress={() => setLoading({ status: 'loading' })}
            testID="screen-not-loaded"
          />
        );
      case 'ready':
        return <loading.Screen {...props} />;
    }
  };
}
