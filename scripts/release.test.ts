/*
 * Loads the app's configuration in a Node process of its own, with the arguments of a release's
 * bundling, and checks its error output and exit status. Its environment is built from just
 * NODE_ENV and the given settings.
 */
import { spawnSync } from 'node:child_process';

/** Reads the app's configuration as the bundling of a release does. */
const readForRelease = (settings: Record<string, string>) =>
  spawnSync(
    process.execPath,
    ['-e', 'require("./app.config.js")', 'export:embed', '--dev', 'false'],
    { encoding: 'utf8', env: { NODE_ENV: 'production', ...settings } },
  );

test('a release is refused with the names of the settings that it lacks, and built with them', () => {
  expect(readForRelease({}).stderr).toMatch(/This release lacks settings .*: .*markets\.es\./);
  const stub = { EXPO_PUBLIC_BACKEND_URL: 'https://backend.example.com' };
  expect(readForRelease(stub)).toMatchObject({ status: 0, stderr: '' });
});
