import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { WebPageProps } from './webPage.types';

/** A page of the web within a screen; it may use the microphone and the camera. */
export function WebPage({
  uri,
  headers,
  onMessage,
  onLoadEnd,
  onLoadFailed,
  onNavigationState,
  testID,
  ref,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const steps = useRef(-1);
  const address = withParameters(uri, headers);

  useImperativeHandle(ref, () => ({
    goBack() {
      // The load that follows adds one again.
      steps.current -= 2;
      history.back();
    },
    // The browser itself keeps it from other origins.
    postMessage: (text) => frame.current?.contentWindow?.postMessage(text, new URL(uri).origin),
  }));

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  // A frame doesn't say that its server was out of reach.
  const fail = useEffectEvent(() => onLoadFailed?.());
  useEffect(() => {
    if (!address.startsWith('http')) return;
    const question = new AbortController();
    fetch(address, { method: 'HEAD', mode: 'no-cors', signal: question.signal }).catch(
      () => question.signal.aborted || fail(),
    );
    return () => question.abort();
  }, [address]);

  function finishLoad() {
    steps.current += 1;
    // Where the user went on to is the frame's secret.
    onNavigationState?.({ url: uri, canGoBack: steps.current > 0 });
    onLoadEnd?.();
  }

  return (
    <iframe
      ref={frame}
      title={testID}
      data-testid={testID}
      src={address}
      allow="microphone; camera; autoplay; fullscreen"
      onLoad={finishLoad}
      style={{ border: 0, flex: 1, width: '100%' }}
    />
  );
}

function withParameters(uri: string, headers: WebPageProps['headers'] = {}) {
  const url = new URL(uri);
  for (const [name, value] of Object.entries(headers)) url.searchParams.set(name, value);
  return url.href;
}
