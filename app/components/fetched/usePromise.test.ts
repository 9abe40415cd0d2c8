/*
 * Checks how `usePromise` chooses between answers that overlap, and how it goes on after failures.
 * The first test holds one answer back to reverse the order of arrival; the second moves fake
 * timers forward to reach the automatic retries.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { NETWORK_REQUEST_FAILED } from '@/platform/http';

import { usePromise } from './usePromise';

test('the newest question counts, whichever answer comes last; a failure keeps what is there', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let resolve: (answer: string) => void = () => undefined;
  const late = new Promise<string>((answer) => {
    resolve = answer;
  });
  const load = jest.fn(async (id: number) => (id === 1 ? late : 'second'));
  const { result, rerender } = await renderHook(
    ({ id }: { id: number }) => usePromise(() => load(id), { id }),
    { initialProps: { id: 1 } },
  );
  await rerender({ id: 2 });
  // An equal question in a new object gives the same JSON key, so nothing is loaded: two calls in
  // all, one for each id.
  await rerender({ id: 2 });
  // The state now carries the key of id 2, so the answer for id 1 changes nothing.
  await act(async () => resolve('first'));
  expect(result.current).toMatchObject({ data: 'second', loading: false });
  expect(load).toHaveBeenCalledTimes(2);

  load.mockRejectedValueOnce(new Error('lost'));
  await act(() => result.current.refetch());
  expect(result.current).toMatchObject({ data: 'second', error: new Error('lost') });
});

test('what did not reach the server is tried again, and says so until it has come', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const lost = new Error(NETWORK_REQUEST_FAILED);
  const load = jest
    .fn(async () => 'there')
    .mockRejectedValueOnce(lost)
    .mockRejectedValueOnce(lost);
  const { result, unmount } = await renderHook(() => usePromise(load));
  await waitFor(() => expect(result.current.error).toBe(lost));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(load).toHaveBeenCalledTimes(2);
  // A retry doesn't set `loading`, and the first error stays until an answer clears it.
  expect(result.current).toMatchObject({ error: lost, loading: false });
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(result.current).toMatchObject({ data: 'there', error: undefined, loading: false });

  load.mockRejectedValueOnce(lost);
  await act(() => result.current.refetch());
  await unmount();
  await jest.advanceTimersByTimeAsync(60_000);
  // Three calls until the answer came and one by `refetch` make four; after unmounting no retry
  // follows, even in a minute.
  expect(load).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
