import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { startApp, startBackend } from './lib/local.mjs';
import { startTool } from './lib/processes.mjs';
import { serveWeb } from './lib/serveWeb.mjs';
import { appPort } from './lib/settings.mjs';
import { ensureWebBuild, exportApp } from './lib/webBuild.mjs';

// Words after "npm run bench --" choose what is measured.
const groups = process.argv.slice(2);
const withStarts = groups.length === 0 || groups.includes('starts');

ensureInstalled();
process.env.CHROMIUM_PATH = await ensureChromium();
process.env.EMPTY_APP_URL = `http://127.0.0.1:${appPort + 1}`;

const builds = [await ensureWebBuild()];
if (withStarts) {
  builds.push(await exportApp('web', 'dist/empty', { APP_ENTRY: './bench/emptyApp/index' }));
}
const failed = builds.find(({ ok }) => !ok);
if (failed) {
  console.error(failed.output);
  process.exit(1);
}
await startBackend();
await startApp();
if (withStarts) await serveWeb('dist/empty', appPort + 1);
startTool('bench', groups).on('exit', (code) => process.exit(code ?? 1));
