/**
 * Adds code to the start of both native apps that keeps HTTP answers out of the disk cache. iOS
 * gets a shared cache with memory but no disk space, Android a client for React Native that is
 * built without a cache.
 */
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const changeCode = require('./changeCode');

// Patients' pictures and records would stay on the device after a logout.

const IOS_START = '    let delegate = ReactNativeDelegate()\n';

/**
 * The memory part holds 32 << 20 bytes, which is 32 MiB, and is gone when the app ends.
 */
const inMemoryOnly = `    // What the server answers is never written down.
    URLCache.shared = URLCache(memoryCapacity: 32 << 20, diskCapacity: 0)
${IOS_START}`;

const ANDROID_IMPORT = 'import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n';
const imports = `${ANDROID_IMPORT}import com.facebook.react.modules.network.OkHttpClientProvider
`;

const ANDROID_START = '    super.onCreate()\n';

/**
 * OkHttp caches only when its builder is given a cache, and this one isn't. The old folder is
 * deleted on every start; where there is none, nothing happens.
 */
const withoutCache = `${ANDROID_START}    // What the server answers is never written down; an earlier version of the app did.
    OkHttpClientProvider.setOkHttpClientFactory { OkHttpClientProvider.createClientBuilder().build() }
    cacheDir.resolve("http-cache").deleteRecursively()
`;

/** Keeps both phones from writing down what the server has answered. */
module.exports = (config) => {
  const withDelegate = withAppDelegate(config, (project) =>
    changeCode(project, IOS_START, inMemoryOnly),
  );
  return withMainApplication(withDelegate, (project) =>
    changeCode(changeCode(project, ANDROID_IMPORT, imports), ANDROID_START, withoutCache),
  );
};
