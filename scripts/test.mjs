import { rmSync } from 'node:fs';

import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { startApp } from './lib/local.mjs';
import { runTool } from './lib/processes.mjs';
import { ensureWebBuild, exportApp } from './lib/webBuild.mjs';

let passed = 0;
let failed = 0;

/** Runs one check, and prints its output only when it has failed. */
async function check(name, run) {
  const started = Date.now();
  const { ok, output } = await run();
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`${ok ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
  if (!ok) console.log(output);
  if (ok) passed++;
  else failed++;
  return ok;
}

/** Adds Jest's own counts, so that the last line tells the number of tests. */
async function jest(...args) {
  const result = await runTool('jest', ['--selectProjects', ...args]);
  const counts = result.output.match(/^Tests: .*$/m)?.[0] ?? '';
  passed += Number(counts.match(/(\d+) passed/)?.[1] ?? 0);
  failed += Number(counts.match(/(\d+) failed/)?.[1] ?? 0);
  return result;
}

async function exportPhone(platform) {
  const result = await exportApp(platform, `dist/${platform}`);
  rmSync(`dist/${platform}`, { recursive: true, force: true });
  return result;
}

ensureInstalled();
process.env.CHROMIUM_PATH = await ensureChromium();

await Promise.all([
  check('format and lint', () => runTool('biome', ['check', '.', '--error-on-warnings'])),
  check('types for phones', () => runTool('tsc', ['--noEmit'])),
  check('types for the browser', () => runTool('tsc', ['--noEmit', '-p', 'tsconfig.web.json'])),
  check('web build', ensureWebBuild),
]);
await Promise.all([
  check('unit tests', () => jest('app', 'android', 'node')),
  ...['android', 'ios'].map((platform) => check(`${platform} bundle`, () => exportPhone(platform))),
]);
await startApp();
await check('browser tests', () => jest('e2e'));

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
