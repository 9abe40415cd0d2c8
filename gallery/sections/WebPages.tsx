/*
 * Shows a web page that exchanges messages with the app, and one whose address is meant not to
 * answer. The first page is a string in this module, so it needs no server.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/components/webPage/WebPage';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import type { WebPageHandle } from '@/platform/webPage.types';

import { Sample } from '../Sample';

/** It shows what the app tells it. */
const page = `<!doctype html><meta name="viewport" content="width=device-width">
<p id="heard">Nothing heard yet</p>
<button onclick="post('A press')">Tell the app</button>
<script>
  const post = (text) => (window.ReactNativeWebView ?? window.parent).postMessage(text, '*');
  addEventListener('message', ({ data }) => (heard.textContent = data));
</script>`;
/**
 * Made once, when the module loads: an address made in each render would differ every time and
 * load the page anew.
 */
const address = URL.createObjectURL(new Blob([page], { type: 'text/html' }));

/**
 * A press in the page posts a text, which arrives through onMessage and becomes state. The
 * greeting goes the other way, through the ref, and the page writes it into its paragraph.
 */
function Talk() {
  const web = useRef<WebPageHandle>(null);
  const [told, setTold] = useState('nothing');
  return (
    <>
      <View style={styles.page}>
        <WebPage ref={web} testID="talk" uri={address} onMessage={setTold} />
      </View>
      <QvText>{`The page has told: ${told}`}</QvText>
      <QvButton onPress={() => web.current?.postMessage('Good morning')}>Greet it</QvButton>
    </>
  );
}

export function WebPages() {
  return (
    <>
      <Sample title="A page that talks with the app">
        <Talk />
      </Sample>
      <Sample title="A page that can't be reached">
        <View style={styles.page}>
          <WebPage uri="http://127.0.0.1:1234/" />
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ page: { height: 240 } });
