import { httpFetch } from './http';
import type { RemoteConfigService } from './remoteConfig.types';

/** Reads the values as one JSON object of texts from an address. */
export function openHttpRemoteConfig(getAddress: () => string): RemoteConfigService {
  let values: Record<string, string> = {};
  let interval = 0;
  let fetchedAt = Number.NEGATIVE_INFINITY;

  return {
    async setMinimumFetchInterval(milliseconds) {
      interval = milliseconds;
    },
    async fetchAndActivate() {
      if (performance.now() - fetchedAt < interval) return false;
      const response = await httpFetch(getAddress());
      if (!response.ok) throw new Error(`Remote configuration: status ${response.status}`);
      values = { ...(await response.json()) };
      fetchedAt = performance.now();
      return true;
    },
    getText: (key) => (Object.hasOwn(values, key) ? (values[key] ?? '') : ''),
  };
}
