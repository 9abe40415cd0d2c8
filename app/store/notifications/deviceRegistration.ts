import type { ApolloClient } from '@apollo/client';

import { clientInstance } from '@/core/clientInstance';
import { getDeviceName } from '@/core/device/deviceNames';
import { logErrorFromException } from '@/core/logger';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { within } from '@/core/utils/within';
import { push } from '@/platform/push';
import {
  DELETE_DEVICE_TOKEN,
  SET_DEVICE_TOKEN,
  UPDATE_PUSH_REGISTER,
} from '@/store/notifications/mutations';
import { GET_DEVICE_TOKEN } from '@/store/notifications/queries';

import { endOwedPushes, forgetOwedPushes } from './endPushes';
import { hasPushNotificationPermissions } from './permission';

/** A simulator, or a phone without a connection, may never get one. */
const LONGEST_WAIT = 30_000;

let registration: Promise<string | undefined> | undefined;
let withdrawal: Promise<void> | undefined;

/** Logging out needs this module too, so it can't reach for what creates the client. */
function getClient(): ApolloClient {
  if (!clientInstance.instance) throw new Error('The store client is not ready');
  return clientInstance.instance;
}

const readDeviceToken = async (client: ApolloClient) =>
  (await client.query({ query: GET_DEVICE_TOKEN })).data?.deviceToken;

const keepDeviceToken = (client: ApolloClient, deviceToken: string) =>
  client.mutate({ mutation: SET_DEVICE_TOKEN, variables: { deviceToken } });

async function register(newToken?: string): Promise<string | undefined> {
  // The caller may have stopped waiting for it; it must not take this registration along.
  await withdrawal;
  if (!getUserIsLoggedIn()) return undefined;
  try {
    await within(LONGEST_WAIT, endOwedPushes(), 'No answer').catch(forgetOwedPushes);
    const deviceId = newToken ?? (await within(LONGEST_WAIT, push.getToken(), 'No push token'));
    const client = getClient();
    const pushNotificationsEnabled = await hasPushNotificationPermissions();
    const deviceName = await getDeviceName();
    await client.mutate({
      mutation: UPDATE_PUSH_REGISTER,
      variables: { input: { deviceId, pushNotificationsEnabled, deviceName } },
    });
    await keepDeviceToken(client, deviceId);
    return deviceId;
  } catch (errorFromExceptionValue) {
    logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: 'REGISTER_DEVICE_ERROR' });
    return undefined;
  }
}

/** Tells the server where to push to, and whether the user lets us. One call at a time does. */
export async function registerDevice(newToken?: string): Promise<string | undefined> {
  if (!getUserIsLoggedIn() || registration) return undefined;
  const started = register(newToken).finally(() => {
    if (registration === started) registration = undefined;
  });
  registration = started;
  return started;
}

async function withdraw(earlier?: Promise<unknown>): Promise<void> {
  // A registration that is still under way would outlive the logout.
  await earlier;
  try {
    const client = getClient();
    const deviceId = await readDeviceToken(client);
    if (!deviceId) return;
    await keepDeviceToken(client, '');
    await client.mutate({ mutation: DELETE_DEVICE_TOKEN, variables: { deviceId } });
  } catch (errorFromExceptionValue) {
    logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: 'DELETE_DEVICE_ERROR' });
  }
}

/** Ends the messages for whoever the app acted for; comes before a logout and a change of doctor. */
export function deleteRegistration(): Promise<void> {
  withdrawal = withdraw(registration ?? withdrawal);
  registration = undefined;
  return withdrawal;
}

/** The messaging service may replace this installation's token at any time. */
export async function handleTokenRefresh(newToken: string): Promise<void> {
  // Its question for the token is answered here too: that is no new one.
  await registration;
  const client = clientInstance.instance;
  if (client && (await readDeviceToken(client)) === newToken) return;
  await deleteRegistration();
  registerDevice(newToken);
}
