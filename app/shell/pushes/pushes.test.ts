/*
 * Runs push data through readMessage and openMessage together and compares the navigation calls
 * that come out. Both opening functions of the mocked navigation are one mock, so a row passes
 * whichever of them a route ends in.
 */
import { openScreenWithPush } from '@/navigation';

import { readMessage } from './readMessage';
import { openMessage } from './routes';

jest.mock('@/navigation', () => {
  const open = jest.fn();
  return {
    getCurrentScene: () => undefined,
    navigationRef: { isReady: () => false },
    openScreenWithPush: open,
    openAnotherScreen: open,
  };
});

// Each row holds a title, the message's data and the expected calls; an empty list means that
// nothing opens. Ids arrive as text and are expected as numbers.
test.each<[string, Record<string, unknown>, unknown[][]]>([
  [
    'a visit',
    { type: 'new-event-alert', eventId: '7' },
    [['appointmentScreen_detail', { appointmentId: 7 }]],
  ],
  ['a visit without its id', { type: 'go-to-appointment' }, []],
  [
    'what the payload says, quoted',
    { type: 'go-to-patient', patientId: '1', payload: `'{"patientId":12}'` },
    [['patientsScreen_detail', { patientId: 12 }]],
  ],
  [
    "a patient's message, whatever its type",
    { type: 'new-patient-message', patientId: '12', sender: 'patient' },
    [['conversationScreen', { patientId: 12 }]],
  ],
  [
    'a payload that is no JSON',
    { type: 'cancel-event-alert', payload: '{' },
    [['alertsScreen_list']],
  ],
  ['a type that only the payload has', { payload: '{"type":"go-to-alerts"}' }, []],
  ['an unknown type', { type: 'toString', eventId: '7' }, []],
  ['no data', {}, []],
])('%s', (_, data, opened) => {
  // The mock is shared by the rows, so calls of an earlier one would count here.
  jest.mocked(openScreenWithPush).mockClear();
  openMessage(readMessage({ data }));
  expect(jest.mocked(openScreenWithPush).mock.calls).toEqual(opened);
});
