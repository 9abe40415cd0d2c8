/*
 * Runs the query hooks in rendered components against one started store, while `store.control` and
 * `store.hold` steer what the server knows and how it answers. A test usually fills the cache,
 * changes the server behind the client's back, gives a reason to ask again and waits for the new
 * name to show. All tests share the store, so cached answers and renamed patients carry over from
 * one to the next; the first test needs patient 1001 still under the original name.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { CREATE_BLOCK_BACKGROUND } from '@/features/calendar/requests/blocks';
import { GET_SLOTS_AGENDA } from '@/features/calendar/requests/queries';

import { noteChange } from '../freshness/changes';
import { GET_PATIENT_SINGLE } from '../patients/queries';
import { UPDATE_SCHEDULE_COLOR_SCHEMA } from '../schedules/mutations';
import {
  GET_SCHEDULE,
  GET_SCHEDULES,
  GET_SCHEDULES_FOR_BOOKING,
  GET_SCHEDULES_LIST,
} from '../schedules/queries';
import { type SentRequest, startStore } from '../testing/startStore';
import { useQuery } from './queries';

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
  // The last test counts calls of this spy, so it has to be in place before anything is logged.
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
// Requests left over from the test before would spoil the exact counts.
beforeEach(() => store.takeRequests());
afterAll(() => store.stop());

/**
 * Inside `act`, so that what the answers change is drawn before the next expectation.
 */
const settle = () => act(() => store.settle());

test('the last answer shows at once while the server is asked again', async () => {
  const variables = { id: 1001 };
  await store.client.query({ query: GET_PATIENT_SINGLE, variables });
  // Only the server learns of the new name; the cache still holds the one just read, which the
  // first drawing must show.
  await store.control('state', { patients: { 1001: { firstName: 'Eva' } } }, 'PATCH');
  const { result } = await renderHook(() => useQuery(GET_PATIENT_SINGLE, { variables }));
  expect(result.current.data?.patient?.firstName).toBe('María de los Ángeles');
  await waitFor(() => expect(result.current.data?.patient?.firstName).toBe('Eva'));
});

test('reference data is asked for once, and anew after a change of it or a return to the app', async () => {
  const open = () => renderHook(() => useQuery(GET_SCHEDULES_FOR_BOOKING));
  const first = await open();
  await waitFor(() => expect(first.result.current.data).toBeDefined());
  const second = await open();
  // The second view starts with the data and without a loading state, although it has just been
  // mounted.
  expect(second.result.current).toMatchObject({ loading: false, data: first.result.current.data });
  await settle();
  // Taking the list also empties it, so the next check sees only what the mutation sets off.
  expect(await store.takeRequests()).toHaveLength(1);

  const variables = { scheduleId: 11, colorSchemaId: 2, input: {} };
  // The mutation is followed by `settle` within the same `act`, so the request it causes has ended
  // before the list is read.
  await act(() =>
    store.client.mutate({ mutation: UPDATE_SCHEDULE_COLOR_SCHEMA, variables }).then(settle),
  );
  const isAskedAnew = { method: 'GET', path: '/api/schedules/for-booking' };
  // The array must match in length too: two mounted views lead to one GET after the PATCH, not
  // two.
  expect(await store.takeRequests()).toMatchObject([{ method: 'PATCH' }, isAskedAnew]);

  const known = second.result.current.data;
  // A `null` body counts as a failure even with status 200. It is given once: the first
  // `noteChange` sets `error` beside the known data, the second gets a real list and clears it.
  await store.control('answers', { path: isAskedAnew.path, status: 200, body: 'null' });
  await act(() => noteChange());
  expect(second.result.current.error).toBeDefined();
  expect(second.result.current.data).toEqual(known);
  await act(() => noteChange());
  expect(second.result.current.error).toBeUndefined();
});

/** For what comes after a pause. */
const LATER = { timeout: 15_000 };
const patient = { variables: { id: 1001 } };
/**
 * Changes the server alone, so a view shows the new name only once it has asked again.
 */
const rename = (firstName: string) =>
  store.control('state', { patients: { 1001: { firstName } } }, 'PATCH');

test('a refresh that has failed is made good', async () => {
  const { result } = await renderHook(() => useQuery(GET_PATIENT_SINGLE, patient));
  await waitFor(() => expect(result.current.data).toBeDefined());
  await rename('Ida');
  // One request is lost, namely the refresh that `noteChange` starts. Nothing else in the test
  // asks again, so Ida can only come from a retry.
  await store.control('answers', { path: '/api/patients/1001', drop: true });
  await act(() => noteChange(['patients']));
  expect(result.current.data?.patient?.firstName).not.toBe('Ida');
  // The test's limit of 20 seconds must stay above this wait of 15, or Jest would stop the test
  // first.
  await waitFor(() => expect(result.current.data?.patient?.firstName).toBe('Ida'), LATER);
}, 20_000);

test('a view whose first request has failed shows the last answer, and asks again', async () => {
  await store.client.query({ query: GET_PATIENT_SINGLE, ...patient });
  await rename('Eda');
  await store.control('answers', { path: '/api/patients/1001', drop: true });
  const { result, rerender } = await renderHook(
    ({ skip }: { skip: boolean }) => useQuery(GET_PATIENT_SINGLE, { ...patient, skip }),
    { initialProps: { skip: true } },
  );
  // Until it knows what to ask for, it has looked for an answer in vain.
  await act(() => new Promise((resolve) => setTimeout(resolve, 2500)));
  // The first real request starts here and is the one that gets dropped; the cached name fills the
  // gap until the retry brings Eda.
  await rerender({ skip: false });
  expect(result.current.data?.patient?.firstName).not.toBe('Eda');
  await waitFor(() => expect(result.current.data?.patient?.firstName).toBe('Eda'), LATER);
}, 20_000);

test('what never had an answer is asked for again, and says so until one comes', async () => {
  // Two tries fail and the third is answered.
  await store.control('answers', { path: '/api/patients/1003', drop: true, times: 2 });
  const seen: string[] = [];
  await renderHook(() => {
    const { data, error } = useQuery(GET_PATIENT_SINGLE, { variables: { id: 1003 } });
    const state = data ? 'answer' : error ? 'failure' : 'nothing';
    // Only changes of state are noted: two failures in a row give one entry, while a fall back to
    // "nothing" between the tries would add one and fail the test.
    if (seen.at(-1) !== state) seen.push(state);
  });
  await waitFor(() => expect(seen).toEqual(['nothing', 'failure', 'answer']), LATER);
}, 20_000);

test('an agenda that was asked for too early to know the last change is asked for again', async () => {
  const days = { from: '2027-02-08T00:00:00', to: '2027-02-14T23:59:59' };
  // Doctor, schedule and days all cover the block made below, so the change concerns this very
  // agenda.
  const input = { ...days, doctorId: 101, schedules: [11], onlyBusySlots: false };
  const block = { start: '2027-02-08T10:00:00', end: '2027-02-08T11:00:00' };
  await store.client.mutate({
    mutation: CREATE_BLOCK_BACKGROUND,
    variables: { input: { ...block, doctorId: 101, schedules: [11] } },
  });
  await store.takeRequests();
  await renderHook(() => useQuery(GET_SLOTS_AGENDA, { variables: { input } }));
  await waitFor(async () => {
    // The list is read without being taken, because the two agenda requests come at different
    // times and must be counted together.
    const requests: SentRequest[] = await store.control('requests');
    expect(requests.filter(({ path }) => path.includes('slots-agenda'))).toHaveLength(2);
  }, LATER);
}, 20_000);

test('a screen that comes to the front asks anew, also one that was drawn behind another', async () => {
  // Stands in for the navigation: it keeps the latest listener of each event, so the test can call
  // `focus` itself.
  const listeners: Record<string, () => void> = {};
  let isFocused = false;
  const screen = {
    isFocused: () => isFocused,
    addListener(name: string, listener: () => void) {
      listeners[name] = listener;
      return () => undefined;
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={screen as never}>{children}</NavigationContext>
  );
  const { result } = await renderHook(() => useQuery(GET_PATIENT_SINGLE, patient), { wrapper });
  // The first answer has to be in before the rename, or it could already carry the new name and
  // prove nothing about focus.
  await settle();
  await rename('Ada');
  // Set before the listener runs, so that a hook which checks `isFocused` then finds the screen in
  // front.
  isFocused = true;
  await act(async () => listeners.focus?.());
  await waitFor(() => expect(result.current.data?.patient?.firstName).toBe('Ada'));
});

test('screens that read different parts of one schedule ask once each', async () => {
  const doctor = { variables: { doctorId: 101 } };
  const { result } = await renderHook(() => [
    useQuery(GET_SCHEDULES, doctor).data,
    useQuery(GET_SCHEDULES_LIST, doctor).data,
    useQuery(GET_SCHEDULE, { variables: { scheduleId: 11 } }).data,
  ]);
  await waitFor(() => expect(result.current.every(Boolean)).toBe(true));
  // Gives a surplus request time to show up, as when one answer overwrote fields that another view
  // reads.
  await settle();
  expect(await store.takeRequests()).toHaveLength(3);
});

test('a screen that goes away takes its request with it', async () => {
  const path = '/api/schedules/12';
  // The answer waits until `fail` is called, which then lets the 500 through.
  const fail = await store.hold(path, { status: 500 });
  const options = { variables: { scheduleId: 12 } };
  const { unmount } = await renderHook(() => useQuery(GET_SCHEDULE, options));
  // Unmounting before the server has the request would not test a request under way.
  await act(() => store.receive(path));
  // Clears the calls of earlier tests; the spy itself stays.
  const log = jest.mocked(console.log).mockClear();
  await unmount();
  // The request has ended, though its answer is still held back.
  await settle();
  // Were the request still alive, this late 500 would reach the client and could be logged.
  await fail();
  await settle();
  expect(log).not.toHaveBeenCalled();
});
