import { runTool } from './processes.mjs';

/** How many checks and tests there were. */
export const count = { passed: 0, failed: 0 };

/** Runs one check, and prints its output only when it has failed. */
export async function check(name, run) {
  const started = Date.now();
  const { ok, output } = await run();
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`${ok ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
  if (!ok) console.log(output);
  count[ok ? 'passed' : 'failed']++;
}

/** What needs neither a build nor a browser: a look at the code as it stands. */
export const checkCode = () =>
  Promise.all([
    check('format and lint', () => runTool('biome', ['check', '.', '--error-on-warnings'])),
    check('types for phones', () => runTool('tsc', ['--noEmit'])),
    check('types for the browser', () => runTool('tsc', ['--noEmit', '-p', 'tsconfig.web.json'])),
  ]);

export function finish() {
  console.log(`${count.passed} passed, ${count.failed} failed`);
  process.exit(count.failed ? 1 : 0);
}
