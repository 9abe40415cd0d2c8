import { httpFetch } from './http';
import { keyValue } from './keyValue';
import type { RemoteConfigService } from './remoteConfig.types';

const LAST_VALUES = 'remote-config';

/** In ms, between two tries while there are no values at all. */
const PAUSE = 1000;

/** Reads the values as one JSON object of texts from an address. The device keeps the last ones for its next start. */
export function openHttpRemoteConfig(getAddress: () => string): RemoteConfigService {
  let values: Record<string, string> | undefined;
  let interval = 0;
  let fetchedAt = Number.NEGATIVE_INFINITY;

  async function recall() {
    try {
      const text = await keyValue.getItem(LAST_VALUES);
      // Another request may have brought newer ones by now.
      values ??= JSON.parse(text ?? 'null') ?? undefined;
    } catch {
      // The server has them too.
    }
  }

  async function ask() {
    const response = await httpFetch(getAddress());
    if (!response.ok) throw new Error(`Remote configuration: status ${response.status}`);
    values = { ...(await response.json()) };
    fetchedAt = performance.now();
    keyValue.setItem(LAST_VALUES, JSON.stringify(values)).catch(() => undefined);
  }

  return {
    async setMinimumFetchInterval(milliseconds) {
      interval = milliseconds;
    },
    async fetchAndActivate() {
      if (performance.now() - fetchedAt < interval) return false;
      if (!values) await recall();
      for (;;) {
        try {
          await ask();
          return true;
        } catch (failure) {
          if (values) throw failure;
          await new Promise((resolve) => setTimeout(resolve, PAUSE));
        }
      }
    },
    getText: (key) => (values && Object.hasOwn(values, key) ? (values[key] ?? '') : ''),
  };
}
