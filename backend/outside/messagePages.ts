import { escaped, page } from '../http/reply';
import type { Routes } from '../http/router';

interface Message {
  label: string;
  text: string;
}

/** A page within the app; each button posts a text to it, as the real pages do by themselves. */
const messagePage = (title: string, hint: string, messages: Message[]) =>
  page(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { margin: 15vh auto; max-width: 420px; padding: 0 24px; font: 16px/1.5 system-ui, sans-serif }
  button { display: block; width: 100%; margin-top: 16px; padding: 12px; font: inherit }
</style>
<body>
<h1>${escaped(title)}</h1>
<p id="hint">${escaped(hint)}</p>
${messages.map(({ label, text }) => `<button data-message="${escaped(text)}">${escaped(label)}</button>`).join('\n')}
<script>
  const postToApp = (message) =>
    window.ReactNativeWebView
      ? window.ReactNativeWebView.postMessage(message)
      : (window.opener ?? window.parent).postMessage(message, '*');
  for (const button of document.querySelectorAll('button')) {
    button.onclick = () => postToApp(button.dataset.message);
  }
</script>
</body>
</html>`);

const event = (name: string) => JSON.stringify({ event: name });

/** The practice's own web application. */
export const practicePages: Routes = {
  'GET /': () =>
    messagePage('Video consultation', 'The local back end has no camera picture.', [
      { label: 'End the call', text: event('disconnected') },
    ]),
};
