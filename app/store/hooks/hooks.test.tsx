import { act, renderHook, waitFor } from '@testing-library/react-native';

import { noteChange } from '../freshness/changes';
import { GET_PATIENT_SINGLE } from '../patients/queries';
import { UPDATE_SCHEDULE_COLOR_SCHEMA } from '../schedules/mutations';
import {
  GET_SCHEDULE,
  GET_SCHEDULES,
  GET_SCHEDULES_FOR_BOOKING,
  GET_SCHEDULES_LIST,
} from '../schedules/queries';
import { startStore } from '../testing/startStore';
import { useQuery } from './queries';

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
beforeEach(() => store.takeRequests());
afterAll(() => store.stop());

const settle = () => act(() => store.settle());

test('the last answer shows at once while the server is asked again', async () => {
  const variables = { id: 1001 };
  await store.client.query({ query: GET_PATIENT_SINGLE, variables });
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
  expect(second.result.current).toMatchObject({ loading: false, data: first.result.current.data });
  await settle();
  expect(await store.takeRequests()).toHaveLength(1);

  const variables = { scheduleId: 11, colorSchemaId: 2, input: {} };
  await act(() =>
    store.client.mutate({ mutation: UPDATE_SCHEDULE_COLOR_SCHEMA, variables }).then(settle),
  );
  const isAskedAnew = { method: 'GET', path: '/api/schedules/for-booking' };
  expect(await store.takeRequests()).toMatchObject([{ method: 'PATCH' }, isAskedAnew]);

  const known = second.result.current.data;
  await store.control('answers', { path: isAskedAnew.path, status: 200, body: 'null' });
  await act(() => noteChange());
  expect(second.result.current.error).toBeDefined();
  expect(second.result.current.data).toEqual(known);
  await act(() => noteChange());
  expect(second.result.current.error).toBeUndefined();
});

test('screens that read different parts of one schedule ask once each', async () => {
  const doctor = { variables: { doctorId: 101 } };
  const { result } = await renderHook(() => [
    useQuery(GET_SCHEDULES, doctor).data,
    useQuery(GET_SCHEDULES_LIST, doctor).data,
    useQuery(GET_SCHEDULE, { variables: { scheduleId: 11 } }).data,
  ]);
  await waitFor(() => expect(result.current.every(Boolean)).toBe(true));
  await settle();
  expect(await store.takeRequests()).toHaveLength(3);
});

test('a screen that goes away takes its request with it', async () => {
  const path = '/api/schedules/12';
  const fail = await store.hold(path, { status: 500 });
  const options = { variables: { scheduleId: 12 } };
  const { unmount } = await renderHook(() => useQuery(GET_SCHEDULE, options));
  await act(() => store.receive(path));
  const log = jest.mocked(console.log).mockClear();
  await unmount();
  // The request has ended, though its answer is still held back.
  await settle();
  await fail();
  await settle();
  expect(log).not.toHaveBeenCalled();
});
