/*
 * Measures the browser app: gets packages, Chromium and the builds ready, serves them beside a
 * local back end, and tells the bench tool their addresses through the environment.
 */
import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { serveAnywhere, startBackend } from './lib/local.mjs';
import { startTool } from './lib/processes.mjs';
import { ensureWebBuild, exportApp } from './lib/webBuild.mjs';

// Words after "npm run bench --" choose what is measured.
const groups = process.argv.slice(2);
const withStarts = groups.length === 0 || groups.includes('starts');

ensureInstalled();
process.env.CHROMIUM_PATH = await ensureChromium();

const builds = [await ensureWebBuild()];
// The starts also need an app with an entry of its own, built into a folder beside the real one.
if (withStarts) {
  builds.push(await exportApp('web', 'dist/empty', { APP_ENTRY: './bench/emptyApp/index' }));
}
const failed = builds.find(({ ok }) => !ok);
if (failed) {
  console.error(failed.output);
  process.exit(1);
}
await startBackend();
process.env.APP_URL = await serveAnywhere('dist/web');
if (withStarts) process.env.EMPTY_APP_URL = await serveAnywhere('dist/empty');
// A bench ended by a signal has no code and counts as failed.
startTool('bench', groups).on('exit', (code) => process.exit(code ?? 1));
