import { useState } from 'react';

import { openRemoteConfig } from '@/platform/remoteConfig';
import type { RemoteConfigService } from '@/platform/remoteConfig.types';
import { settings } from '@/platform/settings';

import { error as logError, messageOf } from '../logger';
import { getLocalCountry } from '../markets';
import type { RemoteConfigEntry } from './registry';

export { FB_REMOTE_CONFIG_REGISTRY, type RemoteConfigEntry } from './registry';

const MINIMUM_FETCH_INTERVAL = 60_000;

let opened: RemoteConfigService | undefined;

function service(): RemoteConfigService {
  opened ??= openRemoteConfig({
    hasFirebase: settings.hasFirebase,
    getAddress: () => `${settings.backendUrl}/remote-config/${getLocalCountry().id}`,
  });
  return opened;
}

const logFailure = (failure: unknown) => logError({ message: messageOf(failure) });

/** Fetches the values; without an answer those of the last time stay in use. */
export async function initRemoteConfig(
  minimumFetchInterval = MINIMUM_FETCH_INTERVAL,
): Promise<boolean | undefined> {
  try {
    await service().setMinimumFetchInterval(minimumFetchInterval);
    return await service().fetchAndActivate();
  } catch (failure) {
    logFailure(failure);
    return undefined;
  }
}

function compareToggleValues(a: unknown, b: unknown): boolean {
  return String(a) === String(b);
}

type Toggle = RemoteConfigEntry & { value?: boolean };

/** A switch is on when its text is exactly "true", and when it can't be read. */
export function isFeatureToggleActive({ key, value = true }: Toggle): boolean {
  try {
    return compareToggleValues(service().getText(key), value);
  } catch (failure) {
    logFailure(failure);
    return value;
  }
}

export async function isFeatureToggleActiveWithRefresh(toggle: Toggle): Promise<boolean> {
  await initRemoteConfig(0);
  await initRemoteConfig();
  return isFeatureToggleActive(toggle);
}

/** A JSON object of the service, or an empty one. */
export async function getFBFeatureConfig<Config extends object>({
  key,
}: RemoteConfigEntry): Promise<Partial<Config>> {
  try {
    const text = service().getText(key);
    return text ? JSON.parse(text) : {};
  } catch (failure) {
    logFailure(failure);
    return {};
  }
}

/** A switch as it was when the screen first showed; null without an entry. */
export function useRemoteConfig(entry?: RemoteConfigEntry, isEnabled = true): boolean | null {
  const [isOn] = useState(() => (entry ? isEnabled && isFeatureToggleActive(entry) : null));
  return isOn;
}
