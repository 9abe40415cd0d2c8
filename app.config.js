const { execFileSync } = require('node:child_process');
const { readdirSync } = require('node:fs');
const { resolve } = require('node:path');

const tables = `${__dirname}/app/translations`;
const iosTexts = [
  'CFBundleDisplayName',
  'CFBundleName',
  'NSCameraUsageDescription',
  'NSContactsUsageDescription',
  'NSFaceIDUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
  'NSPhotoLibraryUsageDescription',
];

/** The app's name and the reasons for its questions, as the tables of texts have them. */
function readLocales() {
  const files = readdirSync(tables).filter((name) => name.endsWith('.json'));
  return Object.fromEntries(
    files.map((file) => {
      const texts = require(`${tables}/${file}`);
      const ios = Object.fromEntries(iosTexts.map((key) => [key, texts[key]]));
      const android = { app_name: texts.CFBundleDisplayName };
      return [file.replace('.json', ''), { ios, android }];
    }),
  );
}

/**
 * Firebase needs its configuration files, which only builds for the stores carry; all others are made
 * without its code (`react-native.config.js`), and get no messages. Its pods come from CocoaPods, which alone can link them
 * statically, as the app's other pods are.
 */
function withFirebase(config) {
  if (process.env.EXPO_PUBLIC_FIREBASE !== 'true') {
    return { ...config, plugins: ['./plugins/withoutPushes', ...config.plugins] };
  }
  return {
    ...config,
    android: { ...config.android, googleServicesFile: './google-services.json' },
    ios: { ...config.ios, googleServicesFile: './GoogleService-Info.plist' },
    plugins: [
      ...config.plugins,
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
      ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ],
  };
}

/** What the stores want of a build: a number that grows, and its owner's signature. */
function withStoreSettings(config) {
  const { BUILD_NUMBER = '1', APPLE_TEAM_ID, ANDROID_KEYSTORE } = process.env;
  const key = ANDROID_KEYSTORE && {
    storeFile: resolve(__dirname, ANDROID_KEYSTORE),
    storePassword: process.env.ANDROID_KEYSTORE_PASSWORD,
    keyAlias: process.env.ANDROID_KEY_ALIAS,
    keyPassword: process.env.ANDROID_KEY_PASSWORD ?? process.env.ANDROID_KEYSTORE_PASSWORD,
  };
  return {
    ...config,
    android: { ...config.android, versionCode: Number(BUILD_NUMBER) },
    ios: { ...config.ios, buildNumber: BUILD_NUMBER, appleTeamId: APPLE_TEAM_ID },
    plugins: key ? [...config.plugins, ['./plugins/withReleaseSigning', key]] : config.plugins,
  };
}

/** Web links of this host open the app, where its owner has agreed to that. */
function withWebLinks(config) {
  const host = process.env.APP_LINK_HOST;
  if (!host) return config;
  const filter = {
    action: 'VIEW',
    autoVerify: true,
    data: [{ scheme: 'https', host }],
    category: ['BROWSABLE', 'DEFAULT'],
  };
  return {
    ...config,
    android: { ...config.android, intentFilters: [filter] },
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
  };
}

/** Only a phone's project needs the names in every language; the app itself would carry them along. */
const generatesProject = process.argv.some(
  (word) => word === 'prebuild' || word.startsWith('run:'),
);

/** A setting that is missing would point doctors' phones at a local back end, without a word. */
function refuseLocalRelease() {
  const command = process.argv.join(' ');
  const isRelease = command.includes('export:embed') && /--dev[ =]false/.test(command);
  if (!isRelease || process.env.EXPO_PUBLIC_BACKEND_URL) return;
  const missing = execFileSync(process.execPath, [`${__dirname}/plugins/listLocalSettings.cjs`])
    .toString()
    .trim();
  if (missing) throw new Error(`This release lacks settings (see .env.example): ${missing}`);
}
refuseLocalRelease();

module.exports = ({ config }) =>
  generatesProject
    ? withStoreSettings(withWebLinks(withFirebase({ ...config, locales: readLocales() })))
    : config;
