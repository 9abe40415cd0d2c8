/*
 * Has Expo generate the native projects of both phones in temporary folders and checks by text
 * patterns what their files say. Before the tests, `generate` runs twice side by side: `plain`
 * gets no settings, `forStores` those of a store build. The tests just read from these two, and at
 * the end the folders listed in `folders` are deleted.
 */
import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, parse, resolve } from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);
const root = resolve(__dirname, '..');
const folders: string[] = [];

/** Makes both phones' projects outside the source tree, offline, and gives what reads their files. */
async function generate(settings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'phones-'));
  // Listed before the slow steps, so that the folder is also deleted when one of them throws.
  folders.push(folder);
  for (const name of ['package.json', 'app.json', 'app.config.js', 'react-native.config.js']) {
    cpSync(join(root, name), join(folder, name));
  }
  // Linked rather than copied; the generated `android` and `ios` folders land beside the links,
  // outside the source tree. The link type counts on Windows alone, where a junction needs no
  // special rights.
  for (const name of ['app', 'plugins', 'modules', 'node_modules']) {
    symlinkSync(join(root, name), join(folder, name), 'junction');
  }
  writeFileSync(join(folder, 'google-services.json'), '{}');
  writeFileSync(join(folder, 'GoogleService-Info.plist'), '<plist><dict/></plist>');

  const { PATH = '', HOME = '' } = process.env;
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  // Only PATH and HOME come from the caller's environment, so a developer's own keystore or
  // Firebase settings can't slip into `plain`.
  const env = { PATH, HOME, NODE_ENV: 'production' as const, ...quiet, ...settings };
  const start = (...args: string[]) => run(process.execPath, args, { cwd: folder, env });
  await start('node_modules/expo/bin/cli', 'prebuild', '--no-install');
  // With `-e` Node has no script path, so `expo-modules-autolinking` takes that place in
  // `process.argv`, and the command, `react-native-config` or `resolve`, follows as the first real
  // argument.
  const link = (platform: string, packages = 'react-native-config') =>
    start(
      ...['-e', 'require("expo/bin/autolinking")', 'expo-modules-autolinking', packages],
      ...['--json', '--platform', platform],
    );
  const [android, ios, expo] = await Promise.all([
    link('android'),
    link('ios'),
    link('android', 'resolve'),
  ]);
  return {
    read: (path: string) => readFileSync(join(folder, path), 'utf8'),
    linked: { android: android.stdout, ios: ios.stdout, androidByExpo: expo.stdout },
  };
}

type Project = Awaited<ReturnType<typeof generate>>;
let plain: Project;
let forStores: Project;

beforeAll(async () => {
  [plain, forStores] = await Promise.all([
    generate({}),
    generate({
      EXPO_PUBLIC_FIREBASE: 'true',
      APP_LINK_HOST: 'app.example.com',
      BUILD_NUMBER: '42',
      APPLE_TEAM_ID: 'TEAM123456',
      ANDROID_KEYSTORE: 'upload.jks',
      ANDROID_KEYSTORE_PASSWORD: ' a\\ñ$&',
      ANDROID_KEY_ALIAS: 'upload',
    }),
  ]);
}, 180_000);

afterAll(() => {
  // This removes the links, not the sources that they point to.
  for (const folder of folders) rmSync(folder, { recursive: true, force: true });
});

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const APPLICATION = 'android/app/src/main/java/com/kelvora/practice/MainApplication.kt';
const ACTIVITY = 'android/app/src/main/java/com/kelvora/practice/MainActivity.kt';
const INFO = 'ios/Practice/Info.plist';
const DELEGATE = 'ios/Practice/AppDelegate.swift';

/**
 * Gives the first group of each match in file order, so `toEqual` also fails on another order or a
 * duplicate. The pattern needs the `g` flag, or `matchAll` throws.
 */
const find = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name);

test('each phone is only asked for what the app uses, and told why', () => {
  // `android.permission.CAMERA` gives `CAMERA`; a tag with `remove` before its end is skipped,
  // since it takes a permission away.
  const permissions = /<uses-permission android:name="[\w.]*\.(\w+)"(?![^>]*remove)/g;
  expect(find(plain.read(MANIFEST), permissions)).toEqual([
    'CAMERA',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  const questions = find(plain.read(INFO), /<key>NS(\w+)UsageDescription</g);
  const asked = ['Camera', 'Contacts', 'FaceID', 'Microphone', 'PhotoLibraryAdd', 'PhotoLibrary'];
  expect(questions).toEqual(asked);
  // A translation without its strings file makes `read` throw, and an explanation under 20
  // characters drops out of the list, so a new language must explain all six.
  for (const { name, ext } of readdirSync(join(root, 'app/translations')).map(parse)) {
    if (ext !== '.json') continue;
    const texts = plain.read(`ios/Practice/Supporting/${name}.lproj/InfoPlist.strings`);
    expect(find(texts, /NS(\w+)UsageDescription = "[^"]{20,}"/g)).toEqual(asked);
  }
});

test('what opens the app reaches it, also when the system had ended it', () => {
  expect(plain.read(MANIFEST)).toContain('<data android:scheme="kelvora"/>');
  expect(plain.read(INFO)).toContain('<string>kelvora</string>');
  expect(plain.read(ACTIVITY)).toMatch(/savedInstanceState != null [\s\S]*super\.onCreate/);
  expect(plain.read(ACTIVITY)).toContain('setIntent(intent)');
  // iOS finds the class by the name in Info.plist, so the Swift code must give Objective-C just
  // that name.
  const [scene] = find(plain.read(INFO), /SceneDelegateClassName<\/key>\s*<string>(.*)<\/string>/g);
  expect(plain.read(DELEGATE)).toContain(`@objc(${scene})`);
  expect(forStores.read(MANIFEST)).toContain('android:host="app.example.com"');
});

test('neither phone writes down what the server or a web page has told', () => {
  expect(plain.read(DELEGATE)).toMatch(
    /URLCache\(.*diskCapacity: 0\)[\s\S]*ExpoReactNativeFactory\(/,
  );
  // The first client is made when React Native loads.
  expect(plain.read(APPLICATION)).toMatch(
    /\.setOkHttpClientFactory \{ OkHttpClientProvider\.createClientBuilder\(\)\.build\(\) \}[\s\S]*loadReactNative\(this\)/,
  );
  expect(plain.linked.androidByExpo).toContain('practice.webdata.WebDataModule');
});

test('only builds for the stores carry Firebase and need a paid account', () => {
  const [podfile, properties] = ['ios/Podfile', 'ios/Podfile.properties.json'];
  expect(plain.read(properties)).not.toContain('useFrameworks');
  expect(JSON.stringify(plain.linked)).not.toContain('react-native-firebase');

  const entitlements = 'ios/Practice/Practice.entitlements';
  expect(plain.read(entitlements)).not.toContain('aps-environment');
  expect(forStores.read(entitlements)).toContain('aps-environment');

  expect(forStores.read(properties)).toContain('"ios.useFrameworks": "static"');
  expect(forStores.read(podfile)).toContain('$RNFirebaseDisableSPM = true');
  // The pattern also holds the order: Firebase is configured before `super` goes on with the
  // launch.
  expect(forStores.read(DELEGATE)).toMatch(
    /FirebaseApp\.configure\(\)[\s\S]*return super\.application/,
  );
  expect(forStores.linked.ios).toContain('react-native-firebase/messaging');
  expect(forStores.linked.android).not.toContain('react-native-firebase/messaging');
});

test("builds for the stores have their number and their owner's signature", () => {
  expect(forStores.read('android/app/build.gradle')).toMatch(
    /versionCode 42[\s\S]*storeFile file\([\s\S]* release \{\s*(\/\/.*\s*)*signingConfig signingConfigs\.release/,
  );
  expect(forStores.read('android/gradle.properties')).toContain(
    'release.storePassword=\\u0020a\\u005c\\u00f1$&\n',
  );
  expect(forStores.read(INFO)).toMatch(/CFBundleVersion<\/key>\s*<string>42</);
  expect(forStores.read('ios/Practice.xcodeproj/project.pbxproj')).toContain('= TEAM123456;');
});
