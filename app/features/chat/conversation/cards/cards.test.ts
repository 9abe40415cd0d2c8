/*
 * Checks the pure functions behind the chat cards with tables of input and expected result: the
 * type and ownership of a message, the sections of a request, the files of a service and the state
 * of a visit. Much of the input is malformed on purpose, since these functions must return a
 * usable value and not throw.
 */
import { toChatMessage } from '../session/chatMessage';
import { parseNonBookingRequestContent } from './requestSections';
import { readServiceFiles } from './serviceFiles';
import { getVisitState } from './visits/visitState';

/**
 * The sender equals the id passed to toChatMessage, unless a test overrides it.
 */
const message = { messageId: 1, createdAt: 1, text: '', senderId: 'practice' };

// A string type in the data beats customType, but a user message with an empty customType stays
// plain text.
test.each([
  ['user', '', '{"type":"VISIT_DETAILS"}', 'MESSAGE_TYPE_TEXT'],
  ['user', 'X', '{"type":"VISIT_DETAILS"}', 'VISIT_DETAILS'],
  ['user', 'VISIT_DETAILS', '{}', 'VISIT_DETAILS'],
  ['user', 'VISIT_DETAILS', 'null', 'VISIT_DETAILS'],
  ['user', 'VISIT_DETAILS', '{"type":{}}', 'VISIT_DETAILS'],
  ['admin', '', 'no JSON', 'admin'],
  ['poll', '', '', 'MESSAGE_TYPE_UNKNOWN'],
])('%s message "%s" with the data %s is of type %s', (messageType, customType, data, type) => {
  expect(toChatMessage({ ...message, messageType, customType, data }, 'practice').type).toBe(type);
});

// The sender is empty here, so ownership rests on original_user_id in the data alone.
test('a message in the name of the practice is its own', () => {
  const data = '{"original_user_id":"practice"}';
  const admin = { ...message, senderId: '', messageType: 'admin', customType: '', data };
  expect(toChatMessage(admin, 'practice').isOwn).toBe(true);
  expect(toChatMessage({ ...admin, data: '' }, 'practice').isOwn).toBe(false);
});

// Blank lines part the sections. A first line ending in a colon becomes the heading and loses its
// colons, while "Why: asked for" stays text. A typed-out \n and a comma before a dash turn into
// line breaks.
test.each([
  ['', [[null, '']]],
  [
    'Report\n\nWhy: asked for',
    [
      [null, 'Report'],
      [null, 'Why: asked for'],
    ],
  ],
  [
    'Report\n\nWhy: a:\nx 100%s',
    [
      [null, 'Report'],
      ['Why a', 'x 100%s'],
    ],
  ],
  [
    'Report\n\nList:\n- a:\n- b',
    [
      [null, 'Report'],
      ['List', '- a\n- b'],
    ],
  ],
  [
    'a\\nb,-c\n\n\n\nd',
    [
      [null, 'a\nb\n-c'],
      [null, ''],
      [null, 'd'],
    ],
  ],
])('the sections of %j', (text, sections) => {
  const parsed = parseNonBookingRequestContent(text);
  expect(parsed.map(({ id, content }) => [id, content])).toEqual(sections);
});

const list = [{ file_url: 'https://a.es/1', file_name: 'One' }];
// The list may be an array or a JSON string of one. Unusable entries are dropped singly, and an
// object that merely has a length counts as no list.
test.each([
  [{ booking_service_files: list }, ['One']],
  [{ booking_service_files: JSON.stringify(list) }, ['One']],
  [{ booking_service_files: [null, 3, {}, ...list] }, ['One']],
  [{ booking_service_files: '{' }, []],
  [{ booking_service_files: { length: 1 } }, []],
  [null, []],
])('the files of %j', (data, names) => {
  expect(readServiceFiles(JSON.stringify(data)).map(({ name }) => name)).toEqual(names);
});

// The flag decides between equal statuses: 4 is rescheduled when moved, otherwise confirmed.
test.each([
  [2, true, 'rescheduled'],
  [4, true, 'rescheduled'],
  [1, false, 'cancelled'],
  [2, false, 'cancelled'],
  [7, null, 'cancelled'],
  [4, false, 'confirmed'],
  [6, false, 'confirmed'],
  [0, false, 'open'],
  [3, false, 'open'],
  [5, false, 'open'],
])('a visit with status %s (moved: %s) is %s', (status, isRescheduled, state) => {
  expect(getVisitState({ status, isRescheduled })).toBe(state);
});
