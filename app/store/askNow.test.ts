/*
 * Checks that a fresh question beats an older one still on its way. The server holds the first
 * answer, changes the phone, answers `askNow` with the new one and releases the old one last.
 */
import { askNow } from './askNow';
import { GET_PATIENT_SINGLE } from './patients/queries';
import { startStore } from './testing/startStore';

test('an answer from before a change neither counts nor comes back later', async () => {
  const store = await startStore();
  const path = '/api/patients/1001';
  const answerLate = await store.hold(path, { body: { id: 1001, phone: 'old' } });
  const patient = store.client.watchQuery({
    query: GET_PATIENT_SINGLE,
    variables: { id: 1001 },
    fetchPolicy: 'network-only',
  });
  const subscription = patient.subscribe({});
  // Without this wait the first request might arrive only after the change.
  await store.receive(path);

  await store.control('state', { patients: { 1001: { phone: 'new' } } }, 'PATCH');
  expect((await askNow(GET_PATIENT_SINGLE, { id: 1001 }))?.patient?.phone).toBe('new');
  await answerLate();
  await store.settle();
  expect(patient.getCurrentResult().data?.patient?.phone).toBe('new');
  subscription.unsubscribe();
  await store.stop();
});
