/*
 * Follows links from their text to the calls that open screens. The registry, the parser and the
 * list of openable screens are the real ones, while the waits for sign-in and for a navigator are
 * mocked to act at once. An empty list of calls means that the link must open nothing.
 */
import { openScreenWithPush } from '@/navigation';

import { handleDeeplink } from './dynamicLinks';
import { registry } from './linkHandlers';
import { parseUrlQuerystring } from './parseUrlQuerystring';

// Both ways of opening share one mock, so a call to either is counted.
jest.mock('@/navigation', () => {
  const open = jest.fn();
  return {
    getCurrentScene: () => undefined,
    navigationRef: { isReady: () => false },
    openScreenWithPush: open,
    openAnotherScreen: open,
  };
});
jest.mock('./whenDeclared', () => ({ whenDeclared: (_: string, act: () => void) => act() }));
jest.mock('./whenSignedIn', () => ({ whenSignedIn: (act: () => void) => act() }));

// In the last row the query starts at the second "?", so a=1 is left out. "a-b=c" gets the key
// "b", as "-" is no word character, and taking out "b=" leaves "a-c". "plain" has no "=" and lands
// under the empty key.
test.each([
  ['https://app/x', {}],
  ['https://app/x?route=calendarScreen&x=1', { route: 'calendarScreen', x: '1' }],
  ['https://app/x?a=1?a-b=c&plain&name=J%20D', { b: 'a-c', '': 'plain', name: 'J%20D' }],
])('the query of %s', (url, fields) => expect(parseUrlQuerystring(url)).toEqual(fields));

const PATIENT = 'go-to-path?route=patientsScreen_detail&patientId=12';

// A field that fails its check, such as month 13, is dropped alone and the screen still opens; an
// unlisted route opens nothing. In the last row "#showWrapped" becomes part of the patientId text,
// so the id is refused, while both handlers act.
test.each<[string, unknown[][]]>([
  [PATIENT, [['patientsScreen_detail', { patientId: 12 }]]],
  [
    `${PATIENT}&from=https%3A%2F%2Fevil&to=//evil&at=javascript:%20x`,
    [['patientsScreen_detail', { patientId: 12 }]],
  ],
  [
    'go-to-path?route=messageTemplateScreen&title=Note:%20rest&text=100%',
    [['messageTemplateScreen', { title: 'Note: rest', text: '100%' }]],
  ],
  ['go-to-path?route=patientsScreen_create&draft=x&toString=x', [['patientsScreen_create', {}]]],
  [
    'go-to-path?route=conversationScreen&patientId=1&conversationListCategory=x&patientName=Ann',
    [['conversationScreen', { patientId: 1 }]],
  ],
  [
    'go-to-path?route=appointmentFormScreen&dateTime=2026-12-24T10%3A15%3A00&scheduleId=x',
    [['appointmentFormScreen', { dateTime: '2026-12-24T10:15:00' }]],
  ],
  [
    'go-to-path?route=appointmentFormScreen&dateTime=2026-13-24T10%3A15%3A00',
    [['appointmentFormScreen', {}]],
  ],
  ['go-to-path?route=LoggedIn', []],
  ['go-to-path?route=aiAssistantRecorderScreen&recorderUrl=x', []],
  ['go-to-path', []],
  ['uploadpicture?env=es', []],
  [`${PATIENT}#showWrapped`, [['patientsScreen_detail', {}], ['qvWrappedStories']]],
])('the link %s', async (link, opened) => {
  // The mock is shared by the rows, so calls of earlier links would be counted too.
  jest.mocked(openScreenWithPush).mockClear();
  handleDeeplink({ registry, url: `https://app.example.com/${link}` });
  // Handlers act in promise callbacks, which have run by the time this timer fires.
  await new Promise((resolve) => setTimeout(resolve));
  expect(jest.mocked(openScreenWithPush).mock.calls).toEqual(opened);
});
