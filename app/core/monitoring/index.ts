/*
 * Starts error tracking and then, with settings from the remote configuration, the monitoring
 * service. `isStarted` remembers a successful start for as long as the module lives.
 */
import { monitoring } from '@/platform/monitoring';
import { settings } from '@/platform/settings';

import { IS_PRODUCTION, initBugsnag } from '../errorTracking';
import { FB_REMOTE_CONFIG_REGISTRY, getFBFeatureConfig } from '../remoteConfig';

export type DataDogConfig = {
  isEnabled?: boolean;
  trackInteractions?: boolean;
  trackErrors?: boolean;
  trackingConsent?: boolean;
  sessionSamplingRate?: number;
  nativeCrashReportEnabled?: boolean;
  site?: string;
};

let isStarted = false;

/** Starts the monitoring service once, where the remote configuration wants it. */
export async function initDataDog(config?: DataDogConfig): Promise<boolean> {
  const { clientToken, applicationId } = settings.dataDog;
  // Outside production, without a client token or without an explicit `true`, nothing starts; the
  // answer is then whether an earlier call succeeded.
  if (!IS_PRODUCTION || !clientToken || config?.isEnabled !== true || isStarted) return isStarted;
  try {
    await monitoring.initialise({
      clientToken,
      environment: settings.appEnvironment,
      applicationId,
      trackInteractions: Boolean(config.trackInteractions),
      trackErrors: Boolean(config.trackErrors),
      trackingConsent: config.trackingConsent ?? true,
      site: config.site ?? 'EU1',
      nativeCrashReportEnabled: Boolean(config.nativeCrashReportEnabled),
      sessionSamplingRate: Number(config.sessionSamplingRate ?? 100),
    });
    // Set only after `initialise` has succeeded, so a later call can try again after a failure.
    isStarted = true;
  } catch {
    console.log('Unable to initialise DataDog');
  }
  return isStarted;
}

export async function setupMonitoring(): Promise<void> {
  await initBugsnag();
  // Not awaited: setup is over once the configuration is read, whether or not monitoring has
  // started by then.
  void initDataDog(
    await getFBFeatureConfig<DataDogConfig>(FB_REMOTE_CONFIG_REGISTRY.dataDogConfig),
  );
}
