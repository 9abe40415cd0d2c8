module.exports = {
  dependencies: {
    // Only iPhones need it for their token. On Android it would take the messages away from
    // expo-notifications, which shows them and tells which one was opened.
    '@react-native-firebase/messaging': { platforms: { android: null } },
  },
};
