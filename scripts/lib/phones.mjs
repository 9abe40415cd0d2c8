import { execFile, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir, networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);
const { ANDROID_HOME, ANDROID_SDK_ROOT } = process.env;

const usualPlaces = [
  'Library/Android/sdk',
  'Android/Sdk',
  'Android/sdk',
  'AppData/Local/Android/Sdk',
];

const androidSdk = [
  ANDROID_HOME,
  ANDROID_SDK_ROOT,
  ...usualPlaces.map((place) => join(homedir(), place)),
].find((folder) => folder && existsSync(folder));

const adb = androidSdk && join(androidSdk, 'platform-tools', 'adb');

/** Says what this machine lacks to build for a platform, or nothing. */
export function findMissingTool(platform) {
  if (platform === 'android') {
    if (androidSdk) return undefined;
    return 'The Android SDK is missing: install Android Studio, or set ANDROID_HOME to where the SDK is.';
  }
  const hasXcode = process.platform === 'darwin' && spawnSync('xcode-select', ['-p']).status === 0;
  return hasXcode ? undefined : 'Apps for iPhones can only be built on a Mac with Xcode.';
}

/**
 * An Android device's own 127.0.0.1 leads to the device. This makes the port lead here instead, on
 * each device that is connected now or later.
 */
export async function forwardFromAndroid(port, known = new Set()) {
  const { stdout } = await run(adb, ['devices']).catch(() => ({ stdout: '' }));
  const connected = [...stdout.matchAll(/^(\S+)\tdevice$/gm)].map(([, serial]) => serial);
  for (const serial of connected.filter((each) => !known.has(each))) {
    await run(adb, ['-s', serial, 'reverse', `tcp:${port}`, `tcp:${port}`]).catch(() => undefined);
  }
  setTimeout(() => forwardFromAndroid(port, new Set(connected)), 2000);
}

/** A real iPhone reaches this computer only over the network that both are in. */
export function openToNetwork(port) {
  const address = Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  if (!address) return;
  process.env.BACKEND_HOST = '0.0.0.0';
  process.env.EXPO_PUBLIC_BACKEND_URL = `http://${address}:${port}`;
}
