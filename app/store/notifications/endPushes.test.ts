/*
 * Follows the owed flag through a logout that fails: it outlives the rejected call, and the next
 * successful try clears it.
 */
import { push } from '@/platform/push';

import { endOwedPushes, endPushes } from './endPushes';

jest.mock('@/platform/push', () => ({ push: { endRegistration: jest.fn() } }));

test('messages that a logout could not end are ended once there is a connection', async () => {
  jest.mocked(push.endRegistration).mockRejectedValueOnce(new Error('No connection'));
  await endOwedPushes();
  await expect(endPushes()).rejects.toThrow();
  await endOwedPushes();
  await endOwedPushes();
  // One rejected call and one retry: the first and last tries find nothing owed.
  expect(push.endRegistration).toHaveBeenCalledTimes(2);
});
