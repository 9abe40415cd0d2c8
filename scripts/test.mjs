/*
 * Runs the project's checks in stages, with those of one stage side by side. The web build comes
 * early because the browser tests, which run last and alone, use it from `dist/web`. `jest` adds
 * its results to the shared `count` before `finish` ends the run.
 */
import { rmSync } from 'node:fs';

import { check, checkCode, count, finish } from './lib/checks.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { serveAnywhere } from './lib/local.mjs';
import { runTool } from './lib/processes.mjs';
import { ensureWebBuild, exportApp } from './lib/webBuild.mjs';

/** Adds Jest's own counts, so that the last line tells the number of tests. */
async function jest(...args) {
  const result = await runTool('jest', ['--selectProjects', ...args]);
  // `Tests: 2 failed, 10 passed, 12 total` adds 10 and 2; without such a line both counts stay as
  // they are.
  const counts = result.output.match(/^Tests: .*$/m)?.[0] ?? '';
  count.passed += Number(counts.match(/(\d+) passed/)?.[1] ?? 0);
  count.failed += Number(counts.match(/(\d+) failed/)?.[1] ?? 0);
  return result;
}

async function exportPhone(platform) {
  const result = await exportApp(platform, `dist/${platform}`);
  // The bundle is deleted whether or not it succeeded: just the result of building it counts.
  rmSync(`dist/${platform}`, { recursive: true, force: true });
  return result;
}

ensureInstalled();
process.env.CHROMIUM_PATH = await ensureChromium();

await Promise.all([checkCode(), check('web build', ensureWebBuild)]);
await Promise.all([
  check('unit tests', () => jest('app', 'android', 'node')),
  ...['android', 'ios'].map((platform) => check(`${platform} bundle`, () => exportPhone(platform))),
]);
// The app may well be running beside its tests.
process.env.APP_URL = await serveAnywhere('dist/web');
await check('browser tests', () => jest('e2e'));
finish();
