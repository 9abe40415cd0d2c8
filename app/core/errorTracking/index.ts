/*
 * Hands errors, breadcrumbs and the user to the error tracker, which the first call that needs it
 * starts. Callers get no promise: their work runs once the start has succeeded and is dropped if
 * it fails or in development.
 */
import { errorTracker } from '@/platform/errorTracker';
import { settings } from '@/platform/settings';
import { getInstalledUpdateLabel } from '@/platform/updates';

import { getAppVersion } from '../appVersion';
import { messageForReport } from '../logger/messages';
import { AppType, isExcludedChatError } from './chatErrors';

export const IS_PRODUCTION = !__DEV__;
/**
 * Goes by the configured environment, while IS_PRODUCTION goes by the build: a release build for
 * another environment has true there and false here.
 */
export const application = { production: settings.appEnvironment === 'Prod' };

const CUSTOM_DATA = 'customData';

let isInitialised = false;
let starting: Promise<boolean> | undefined;

/** Starts the tracker once; who asks while it starts waits for the outcome. */
export async function initBugsnag(): Promise<boolean> {
  if (!IS_PRODUCTION || isInitialised) return isInitialised;
  // Calls during a start share one promise. It is cleared at the end, so a failed start is tried
  // again by the next call.
  starting ??= start().finally(() => {
    starting = undefined;
  });
  return starting;
}

async function start(): Promise<boolean> {
  const customData = await getCustomData();
  try {
    isInitialised = errorTracker.start({
      apiKey: settings.bugsnagApiKey,
      codeBundleId: getInstalledUpdateLabel() ? await getAppVersion() : undefined,
      metadata: { [CUSTOM_DATA]: customData },
      // False just for unhandled errors that count as lost chat connections; "Command received no
      // ack." still passes when it was handled.
      onError: ({ unhandled, originalError }) =>
        !unhandled || !isExcludedChatError({ error: originalError, appType: AppType.DOCTOR_APP }),
      describe: messageForReport,
    });
    return isInitialised;
  } catch (error) {
    console.log('Unable to initialise Bugsnag');
    throw error;
  }
}

async function getCustomData(): Promise<{ appVersion?: string }> {
  try {
    return { appVersion: await getAppVersion() };
  } catch {
    console.error('Unable to generate Bugsnag customData');
    // Without a version the report still goes out, only with less data.
    return {};
  }
}

/** Nobody waits for the tracker, and a report that fails has nowhere to be reported. */
function inBackground(work: () => void | Promise<void>): void {
  initBugsnag()
    .then((isRunning) => (isRunning ? work() : undefined))
    .catch(() => undefined);
}

export type TrackedUser = {
  countryCode?: string;
  kelvoraUserId?: string | number;
  userType?: string;
  isTestUser?: boolean;
};

export function setUser({
  countryCode = '',
  kelvoraUserId = '',
  userType = '',
  isTestUser = false,
}: TrackedUser): void {
  inBackground(() => {
    errorTracker.setUser(String(kelvoraUserId));
    errorTracker.addMetadata(CUSTOM_DATA, { countryCode, kelvoraUserId, userType, isTestUser });
  });
}

export type Breadcrumb = { type: string; breadcrumb: string; metaData?: Record<string, unknown> };

export function setBreadcrumb({ type, breadcrumb, metaData = {} }: Breadcrumb): void {
  inBackground(() => errorTracker.leaveBreadcrumb(`${type}: ${breadcrumb}`, metaData));
}

/** An error among the data is reported in the words that may leave the app. */
function describeErrors(data: unknown): unknown {
  // Must come before the object branch: an Error's message isn't enumerable, so Object.entries
  // would lose it.
  if (data instanceof Error) return messageForReport(data);
  if (Array.isArray(data)) return data.map(describeErrors);
  if (typeof data !== 'object' || data === null) return data;
  const fields = Object.entries(data).map(([name, value]) => [name, describeErrors(value)]);
  return Object.fromEntries(fields);
}

export function trackError({ message, data }: { message: string; data?: unknown }): void {
  // Made before the wait, so that the stack leads to the caller and not to the background work.
  const error = new Error(message);
  inBackground(async () => {
    errorTracker.notify(error, {
      [CUSTOM_DATA]: { ...(await getCustomData()), extraData: describeErrors(data) },
    });
  });
}

export function clearUser(): void {
  // A tracker that isn't running holds no user, and clearing shouldn't start it.
  if (!isInitialised) return;
  errorTracker.setUser('');
  errorTracker.clearMetadata(CUSTOM_DATA);
}
