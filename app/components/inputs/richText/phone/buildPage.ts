import editorScript from 'editor-script';

import type { EditorStart } from '../editor/createEditor';

/** The editor as a page that needs nothing from outside; only its own script may run in it. */
export function buildPage(start: EditorStart): string {
  const nonce = Math.random().toString(36).slice(2);
  const policy = `default-src 'none'; img-src * data:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'`;
  return `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
    <meta http-equiv="Content-Security-Policy" content="${policy}">
  </head>
  <body>
    <script type="application/json" id="start">${JSON.stringify(start).replace(/</g, '\\u003c')}</script>
    <script nonce="${nonce}">${editorScript}</script>
  </body>
</html>`;
}
