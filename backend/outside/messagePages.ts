/*
 * Makes pages that are shown within the app and talk to it by posted messages. `messagePage` turns
 * each message into a button; a click first calls the address in `tells`, if there is one, and
 * then posts the text. What the app posts back appears on the page. The routes supply the
 * messages: the end of a call, a finished recording, or none for the support chat, which just
 * listens.
 */
import { escaped, page } from '../http/reply';
import type { Routes } from '../http/router';
import { finishRecording } from '../nuvo/aiNotes';

interface Message {
  label: string;
  text: string;
  /** An address that hears of it first, as the server behind the real page would. */
  tells?: string;
}

/**
 * A page that stands within the app. Its buttons post the texts that the real page posts by
 * itself, and it shows what the app posts to it.
 */
export const messagePage = (title: string, hint: string, messages: Message[] = []) =>
  page(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { margin: 15vh auto; max-width: 420px; padding: 0 24px; font: 16px/1.5 system-ui, sans-serif }
  button { display: block; width: 100%; margin-top: 16px; padding: 12px; font: inherit }
  p { overflow-wrap: anywhere }
</style>
<body>
<h1>${escaped(title)}</h1>
<p>${escaped(hint)}</p>
<p id="received"></p>
${messages
  .map(
    ({ label, text, tells = '' }) =>
      `<button data-message="${escaped(text)}" data-tells="${escaped(tells)}">${escaped(label)}</button>`,
  )
  .join('\n')}
<script>
  const postToApp = (message) =>
    window.ReactNativeWebView
      ? window.ReactNativeWebView.postMessage(message)
      : (window.opener ?? window.parent).postMessage(message, '*');
  for (const button of document.querySelectorAll('button')) {
    button.onclick = async () => {
      const { tells, message } = button.dataset;
      if (tells) await fetch(tells, { method: 'POST' });
      postToApp(message);
    };
  }
  // Android's web views tell the document.
  for (const target of [window, document]) {
    target.addEventListener('message', ({ data }) => {
      document.getElementById('received').textContent = data;
    });
  }
</script>
</body>
</html>`);

/**
 * Gives `{"event":"disconnected"}` for `disconnected`. Its quotes are one reason why the page
 * escapes a text before putting it into an attribute.
 */
export const event = (name: string) => JSON.stringify({ event: name });

/** The practice's own web application. */
export const practicePages: Routes = {
  'GET /': () =>
    messagePage('Video consultation', 'The local back end has no camera picture.', [
      { label: 'End the call', text: event('disconnected') },
    ]),
};

/**
 * `tells` is a relative address. On a page ending in `/5`, the browser swaps that last part for
 * `5/finished`, which leads to the POST route below under any prefix. The page waits for that
 * request before it posts to the app, so the server has heard of the recording by then.
 */
export const recorder: Routes = {
  'GET /{episodeId}': ({ params }) =>
    messagePage('Recorder', 'The local back end records nothing, yet notes will come.', [
      {
        label: 'Finish the recording',
        text: 'recording-finished',
        tells: `${params.episodeId}/finished`,
      },
    ]),
  'POST /{episodeId}/finished': finishRecording,
};

export const liveAgent: Routes = {
  'GET /': () => messagePage('Support chat', 'The app tells who is asking:'),
};
