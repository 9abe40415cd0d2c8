/*
 * Leads a new account through the start guide by way of the ordinary endpoints, and reads the
 * guide after each stage. The stages build on each other, so their order has to stay.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a new practice goes through the start guide by being set up, up to the prize', async () => {
  const api = await backend.signIn('newcomer@example.com');
  // Flattens the answer into the statuses of address, patients and bookings, followed by the
  // prize.
  const guide = async () => {
    const path = '/api/startGuide/steps?currentDate=2026-05-06T10:00:00';
    const { userGuideSteps, data } = (await api(path)).answer;
    return [...userGuideSteps.map(({ status }: { status: number }) => status), data.showPrize];
  };
  // The address exists but lacks hours, hence 2; a patient is to be added, 1; a visit is locked
  // until there is one, 0.
  expect(await guide()).toEqual([2, 1, 0, false]);

  const hours = { start: '09:00', end: '10:00', services: [21] };
  const week = [{ dayOfWeek: 1, workPeriodItems: [hours] }];
  await api('/api/v2/schedules/18/workperiods', { method: 'PUT', body: week });
  const person = { firstName: 'Ana', lastName: 'Ruiz' };
  const patientId = (await api('/api/patients', { body: person })).answer.id;
  expect(await guide()).toEqual([3, 3, 1, false]);

  const visit = { patientId, scheduleId: 18, services: [{ id: 21 }] };
  await api('/api/V3/appointments', { body: { ...visit, startDateTime: '2026-05-11T09:00' } });
  expect(await guide()).toEqual([3, 3, 3, true]);
});
