/*
 * Drives retryFailedQueries against a started store: one query fails, a retry mends it, and a
 * second retry must leave it alone.
 */
import { GET_COLOR_SCHEMAS } from './colorSchemas/queries';
import { retryFailedQueries } from './retryFailedQueries';
import { startStore } from './testing/startStore';

test('what an open screen could not fetch is fetched again, and nothing else', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const store = await startStore();
  await store.control('answers', { path: '/api/color-schemas', status: 503, body: {} });
  const colours = store.client.watchQuery({ query: GET_COLOR_SCHEMAS });
  // Subscribing sends the query and keeps it active, so it has to last until both retries are
  // over.
  const subscription = colours.subscribe({ error: () => undefined });
  await store.settle();
  expect(colours.getCurrentResult().data).toBeUndefined();

  // Empties the record of requests, so that the count below leaves out the failed one.
  await store.takeRequests();
  retryFailedQueries();
  await store.settle();
  expect(colours.getCurrentResult().data?.colorSchemas?.length).toBeGreaterThan(0);
  // The error is gone by now, so this call must add nothing to the single refetch.
  retryFailedQueries();
  await store.settle();
  expect(await store.takeRequests()).toHaveLength(1);
  subscription.unsubscribe();
  await store.stop();
});
