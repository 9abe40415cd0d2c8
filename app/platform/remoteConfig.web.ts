/*
 * Opens the HTTP service whatever the options say: hasFirebase isn't read in browsers.
 */
import { openHttpRemoteConfig } from './httpRemoteConfig';
import type { RemoteConfigOptions, RemoteConfigService } from './remoteConfig.types';

export function openRemoteConfig(options: RemoteConfigOptions): RemoteConfigService {
  return openHttpRemoteConfig(options.getAddress);
}
