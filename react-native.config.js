const { existsSync } = require('node:fs');

// Xcode and Android Studio give their builds nothing of the files that Expo reads.
for (const file of ['.env.local', '.env'].map((name) => `${__dirname}/${name}`)) {
  if (existsSync(file)) process.loadEnvFile(file);
}
const hasFirebase = process.env.EXPO_PUBLIC_FIREBASE === 'true';

const inNone = { platforms: { android: null, ios: null } };
const inStoreBuilds = hasFirebase ? {} : inNone;

module.exports = {
  dependencies: {
    '@react-native-firebase/app': inStoreBuilds,
    '@react-native-firebase/analytics': inStoreBuilds,
    '@react-native-firebase/remote-config': inStoreBuilds,
    // Only iPhones need it for their token. On Android it would take the messages away from
    // expo-notifications, which shows them and tells which one was opened.
    '@react-native-firebase/messaging': hasFirebase ? { platforms: { android: null } } : inNone,
  },
};
