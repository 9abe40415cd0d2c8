import { clientInstance } from '@/core/clientInstance';
import { getUserIsLoggedIn } from '@/core/session/tokens';

import { GET_UNREAD_COUNT } from './queries';

/** Brings the count up to date wherever it shows. */
export async function requestUnreadAlerts(): Promise<void> {
  if (!getUserIsLoggedIn()) return;
  await clientInstance.instance?.query({ query: GET_UNREAD_COUNT, fetchPolicy: 'network-only' });
}
