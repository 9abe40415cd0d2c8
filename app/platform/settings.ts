declare global {
  var localBackendUrl: string | undefined;
}

/**
 * What a build can set from outside. Expo puts each value in place of its
 * literal `process.env.EXPO_PUBLIC_...`, so the names can't be computed.
 * `.env.example` explains them all.
 */
const backendUrl = withoutSlash(
  process.env.EXPO_PUBLIC_BACKEND_URL || readFromPage() || 'http://127.0.0.1:4010',
);

export const settings = {
  backendUrl,
  appEnvironment: process.env.EXPO_PUBLIC_APP_ENVIRONMENT || 'Local',
  /** JSON that replaces fields of the market table; see `core/markets`. */
  markets: process.env.EXPO_PUBLIC_MARKETS || '',
  storeEncryptionKey: process.env.EXPO_PUBLIC_STORE_ENCRYPTION_KEY || 'local-store-key',
  testEnvironments: {
    url: process.env.EXPO_PUBLIC_TEST_VORTA_URL || `${backendUrl}/registry/api/testings`,
    token: process.env.EXPO_PUBLIC_TEST_VORTA_TOKEN || 'local-registry',
    /** Of their single sign-on: "{id}" stands for the client id of the market. */
    ssoClientId: process.env.EXPO_PUBLIC_TEST_SSO_CLIENT_ID || '',
    ssoClientSecret: process.env.EXPO_PUBLIC_TEST_SSO_CLIENT_SECRET || '',
    statsEndpoint: process.env.EXPO_PUBLIC_TEST_STATS_ENDPOINT || `${backendUrl}/stats/es`,
    chatAppId: process.env.EXPO_PUBLIC_TEST_CHAT_APP_ID || '',
  },
  /** Names the sign-in by QR code to the single sign-on server. */
  qrGrantType: process.env.EXPO_PUBLIC_QR_GRANT_TYPE || `${backendUrl}/oauth2/grant/user-code`,
  /** The app's own page in the stores. */
  storePages: {
    ios: process.env.EXPO_PUBLIC_APP_STORE_PAGE || `${backendUrl}/app-store`,
    android: process.env.EXPO_PUBLIC_PLAY_STORE_PAGE || `${backendUrl}/app-store`,
  },
  bugsnagApiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY || '',
  dataDog: {
    clientToken: process.env.EXPO_PUBLIC_DATADOG_CLIENT_TOKEN || '',
    applicationId: process.env.EXPO_PUBLIC_DATADOG_APPLICATION_ID || '',
  },
  /** Set to "true" in builds that carry the Firebase configuration files. */
  hasFirebase: process.env.EXPO_PUBLIC_FIREBASE === 'true',
};

/** One browser build serves many local back ends: the page names its own. Phones never ask. */
function readFromPage(): string | undefined {
  return process.env.EXPO_OS === 'web' ? globalThis.localBackendUrl : undefined;
}

function withoutSlash(address: string): string {
  return address.replace(/\/+$/, '');
}
