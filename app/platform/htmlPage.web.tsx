/*
 * Shows the given HTML in an iframe and hands the texts it posts to `onMessage`. One listener on
 * the window serves from mount to unmount, while the effect event lets it call the latest
 * `onMessage`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { HtmlPageProps } from './htmlPage.types';

/** A page of the app's own within a screen. */
export function HtmlPage({ html, onMessage, style, testID }: HtmlPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    // The window also gets messages from other frames and scripts, so the sender is compared.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });

  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      title={testID}
      data-testid={testID}
      srcDoc={html}
      style={{ border: 0, width: '100%', ...(StyleSheet.flatten(style) as React.CSSProperties) }}
    />
  );
}
