/*
 * Runs the list, single-record and form hooks against one started store, whose server the tests
 * steer through `control`: answers can be made to fail and records changed behind the hooks' back.
 * All tests share that store, so what one changes or fetches is still there for the next. A test
 * usually brings a hook to `ready`, prepares a failure or a change, and reads what the hook then
 * shows. Hook calls run inside `act`, so that their state has been applied before it is read.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { noteChange } from '@/store/freshness/changes';
import { GET_PATIENT_SINGLE, GET_PATIENTS_LIST } from '@/store/patients/queries';
import { startStore } from '@/store/testing/startStore';

import { useFetched } from './useFetched';
import { useFetchedList } from './useFetchedList';
import { useFreshAnswer } from './useFreshAnswer';

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
// Taking the requests also clears them, so a count covers only what came after the last take.
beforeEach(() => store.takeRequests());
afterAll(() => store.stop());

const settle = () => act(() => store.settle());

/**
 * With three rows to a page, lengths of 3, 6 and 9 stand for one, two and three pages. `next` is
 * given after every answer, since the list itself takes an empty page for the last one.
 */
const usePatients = ({ filter }: { filter: string }) =>
  useFetchedList(GET_PATIENTS_LIST, {
    variables: { pageNumber: 1, pageSize: 3, orderBy: 'firstName', filter },
    getPage: ({ getPatientsList: answer }) => ({
      rows: answer?.page,
      next: { pageNumber: (answer?.pageNumber ?? 1) + 1 },
    }),
  });

const showPatients = async () => {
  const view = await renderHook(usePatients, { initialProps: { filter: '' } });
  await waitFor(() => expect(view.result.current.status).toBe('ready'));
  await settle();
  return view;
};

/**
 * Spoils a single answer: the tests below ask again without clearing anything and then succeed.
 */
const fail = (path: string) => store.control('answers', { path, status: 500, body: {} });

test('each page is asked for once, a failed one again, and a refresh begins anew', async () => {
  const { result } = await showPatients();
  const ask = async () => {
    await act(async () => {
      // The first call puts its page down as loading before it waits for anything, so the second
      // finds it and returns: one request.
      result.current.loadNextPage?.();
      result.current.loadNextPage?.();
    });
    await settle();
  };
  await store.takeRequests();
  await ask();
  expect(await store.takeRequests()).toHaveLength(1);
  expect(result.current.data).toHaveLength(6);

  await fail('/api/patients');
  await ask();
  expect(result.current).toMatchObject({ nextPage: 'failed', data: { length: 6 } });
  // This asks for the failed page again instead of adding another, so three pages of three give
  // nine different ids.
  await ask();
  const ids = result.current.data?.map(({ id }) => id) ?? [];
  expect(new Set(ids).size).toBe(9);

  await fail('/api/patients');
  // The further pages are dropped only after the first page has been answered. A refresh that
  // fails never gets there and leaves all nine rows; the next one leaves the first three.
  await act(() => result.current.refresh());
  expect(result.current.data).toHaveLength(9);
  await act(() => result.current.refresh());
  expect(result.current.data).toHaveLength(3);
});

test('a failed page comes by itself, without a sign until it is there', async () => {
  const { result } = await showPatients();
  await fail('/api/patients');
  await act(async () => result.current.loadNextPage?.());
  await settle();
  expect(result.current.nextPage).toBe('failed');
  // The retry comes after a delay of its own, for which the usual second of `waitFor` may be too
  // short. Until it is answered the page stays `failed`.
  await waitFor(() => expect(result.current.data).toHaveLength(6), { timeout: 5000 });
  expect(result.current.nextPage).toBe('more');
});

test('what has changed elsewhere shows where the user looks', async () => {
  const { result } = await showPatients();
  await act(async () => result.current.loadNextPage?.());
  await settle();
  const change = (email: string) =>
    store.control('state', { patients: { [getLast()?.id ?? 0]: { email } } }, 'PATCH');
  const getLast = () => result.current.data?.at(-1);
  expect(result.current.data).toHaveLength(6);

  await change('first@example.com');
  await act(() => noteChange(['patients']));
  // The change has only made the second page old. Seeing rows five and six, both on that page, is
  // what asks for it anew.
  await act(async () => result.current.onSee?.(result.current.data?.slice(-2) ?? []));
  await settle();
  expect(getLast()?.email).toBe('first@example.com');

  await change('second@example.com');
  // Those two rows still count as seen, so now the change alone renews their page.
  await act(() => noteChange(['patients']));
  expect(getLast()?.email).toBe('second@example.com');
});

test('a late page of another search never mixes in', async () => {
  const { result, rerender } = await showPatients();
  await act(async () => result.current.loadNextPage?.());
  // Nothing has settled since the next page was asked for. The new filter empties the list of
  // pages, and an answer whose page is no longer in it is thrown away.
  await rerender({ filter: 'garcia lopez' });
  expect(result.current.data).toBeUndefined();
  await settle();
  expect(result.current.data?.map(({ firstName }) => firstName)).toEqual(['Antonio']);
});

test('what has failed says so, and never shows another patient', async () => {
  const { result, rerender } = await renderHook(
    ({ id }: { id: number }) =>
      useFetched(GET_PATIENT_SINGLE, { variables: { id }, select: ({ patient }) => patient }),
    { initialProps: { id: 1001 } },
  );
  await waitFor(() => expect(result.current.data?.id).toBe(1001));
  await fail('/api/patients/1002');
  await rerender({ id: 1002 });
  // The answer for 1001 belongs to another question, so it can't stand in while 1002 is on its
  // way.
  expect(result.current.status).toBe('loading');
  await waitFor(() => expect(result.current.status).toBe('failed'));
  await act(() => result.current.refresh());
  expect(result.current.data?.id).toBe(1002);
});

test('a form begins with the newest record, and with a kept one only where that is enough', async () => {
  const path = '/api/patients/1001';
  const open = (isKeptEnough: boolean) =>
    renderHook(() =>
      useFreshAnswer(GET_PATIENT_SINGLE, {
        variables: { id: 1001 },
        select: ({ patient }) => patient?.email,
        isKeptEnough,
      }),
    );
  await store.control('state', { patients: { 1001: { email: 'new@example.com' } } }, 'PATCH');
  const { result, unmount } = await open(false);
  // Whatever the device has kept is held back while the request runs, or the form would begin with
  // the old address.
  expect(result.current.status).toBe('loading');
  await waitFor(() => expect(result.current.data).toBe('new@example.com'));
  await unmount();

  // With `always` each request is dropped until the `DELETE` below. The kept record then serves
  // only where `isKeptEnough` allows it for a network error; otherwise the same error gives
  // `failed`.
  await store.control('answers', { path, drop: true, always: true });
  for (const [isKeptEnough, status] of [
    [true, 'ready'],
    [false, 'failed'],
  ] as const) {
    const view = await open(isKeptEnough);
    await waitFor(() => expect(view.result.current.status).toBe(status));
    await view.unmount();
  }
  await store.control('answers', undefined, 'DELETE');
});
