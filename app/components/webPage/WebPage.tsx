/*
 * Wraps the platform's web page in three states: while loading, a spinner covers the page; once
 * loaded, the cover goes; after a failure, a retry screen replaces the page. The caller's
 * callbacks run after the state has been set. A retry mounts a new platform page, since the
 * failure unmounted the old one, and so loads from the start.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { WebPage as PlatformPage } from '@/platform/webPage';
import type { WebPageProps } from '@/platform/webPage.types';

import { FailedPage } from '../fetched/FailedPage';
import { QvSpinner } from '../QvSpinner';

/** A page of the web that fills its place: a spinner until it is there, and a way to try again. */
export function WebPage({ onLoadEnd, onLoadFailed, ...page }: WebPageProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  if (state === 'failed') {
    return <FailedPage failure={undefined} onRetry={() => setState('loading')} />;
  }
  return (
    <View style={styles.fill}>
      <PlatformPage
        {...page}
        onLoadEnd={() => {
          // An end may be reported after a failure. Without this check it would bring the failed
          // page back in place of the retry screen.
          setState((last) => (last === 'failed' ? last : 'loaded'));
          onLoadEnd?.();
        }}
        onLoadFailed={() => {
          setState('failed');
          onLoadFailed?.();
        }}
      />
      {state === 'loading' && (
        <View style={styles.cover}>
          <QvSpinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
});
