/*
 * Finds a Chromium for the browser tests, or installs one, and gives its path. Whether an
 * installer succeeded isn't asked: the same search runs again afterwards, and the program ends if
 * it still finds nothing.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * Goes folder by folder, so an earlier folder in PATH counts more than an earlier name in the
 * list.
 */
const findOnPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find(existsSync);

const run = (command, args) => spawnSync(command, args, { stdio: 'inherit' }).status === 0;

async function findDownloaded() {
  // Imported here and not at the top, where it would load before ensureInstalled() has run. The
  // path it gives is where a download belongs, so the file itself must be looked for.
  const { chromium } = await import('playwright-core');
  const path = chromium.executablePath();
  return existsSync(path) ? path : undefined;
}

/** The browser for tests: the machine's own, else Debian's package, else Playwright's download. */
export async function ensureChromium() {
  const found = process.env.CHROMIUM_PATH ?? findOnPath() ?? (await findDownloaded());
  if (found) return found;
  console.log('Installing Chromium for the browser tests ...');
  // Windows has no getuid, so the call gives undefined there and Playwright's download is taken.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', 'chromium']);
  } else {
    run('npx', ['playwright-core', 'install', 'chromium']);
  }
  const installed = findOnPath() ?? (await findDownloaded());
  if (installed) return installed;
  console.error('No Chromium was found: install it, or name it in CHROMIUM_PATH.');
  process.exit(1);
}
