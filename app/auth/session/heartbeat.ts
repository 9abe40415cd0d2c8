import { getUserIsLoggedIn } from '@/core/session/tokens';
import { within } from '@/core/utils/within';
import { getStoreClient } from '@/store';
import { SESSION_BEAT } from '@/store/session/mutations';

/** Whether the server still takes the user as logged in. */
export async function isUserSessionValid(): Promise<boolean> {
  if (!getUserIsLoggedIn()) return false;
  try {
    const client = await getStoreClient();
    const { error } = await client.mutate({
      mutation: SESSION_BEAT,
      variables: { input: {} },
      fetchPolicy: 'no-cache',
    });
    return !error;
  } catch {
    return false;
  }
}

/** A login goes on without the server's answer. */
const PATIENCE = 1000;

/** Tells the server that the user is active; nobody minds when that fails. */
export async function sendSessionBeat(): Promise<void> {
  await within(PATIENCE, isUserSessionValid(), 'No answer').catch(() => undefined);
}
