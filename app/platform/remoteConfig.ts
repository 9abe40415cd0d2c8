import { openHttpRemoteConfig } from './httpRemoteConfig';
import type { RemoteConfigOptions, RemoteConfigService } from './remoteConfig.types';

export function openRemoteConfig(options: RemoteConfigOptions): RemoteConfigService {
  return options.hasFirebase ? openFirebase() : openHttpRemoteConfig(options.getAddress);
}

/** The start waits for the values, so a slow network must not hold it for the default minute. */
const FETCH_TIMEOUT = 5000;

function openFirebase(): RemoteConfigService {
  const firebase: typeof import('@react-native-firebase/remote-config') = require('@react-native-firebase/remote-config');
  const config = firebase.getRemoteConfig();
  return {
    async setMinimumFetchInterval(minimumFetchIntervalMillis) {
      config.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: FETCH_TIMEOUT };
    },
    fetchAndActivate: () => firebase.fetchAndActivate(config),
    getText: (key) => firebase.getString(config, key),
  };
}
