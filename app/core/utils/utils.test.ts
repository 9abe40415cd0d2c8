/*
 * Checks how overlapping events share columns, which texts pass as e-mail addresses and how
 * initials are taken. An expected 'B 1/3' means that B stands in the second of three columns, as
 * they count from 0.
 */
import { groupEvents } from './groupEvents';
import { getInitials, getIsEmailValid } from './validators';

const event = (name: string, start: string, end: string) => ({
  name,
  start: `2024-03-01T${start}`,
  end: `2024-03-01T${end}`,
});

// In the second case A takes in B, and C moves up into the freed place while the loop steps on to
// D. D therefore joins in the first pass and C in the next, which gives the order A, B, D, C.
test.each([
  [
    'a chain shares its columns',
    [
      event('A', '09:00', '10:00'),
      event('B', '09:30', '11:00'),
      event('C', '10:30', '12:00'),
      event('D', '13:00', '14:00'),
    ],
    ['A 0/3', 'B 1/3', 'C 2/3', 'D 0/1'],
  ],
  [
    'an event that moved up joins later',
    [
      event('A', '09:00', '10:00'),
      event('B', '09:30', '09:45'),
      event('C', '09:15', '09:20'),
      event('D', '09:50', '09:55'),
    ],
    ['A 0/4', 'B 1/4', 'D 2/4', 'C 3/4'],
  ],
  [
    'events that only touch stand alone',
    [event('A', '09:00', '10:00'), event('B', '10:00', '11:00')],
    ['A 0/1', 'B 0/1'],
  ],
])('%s', (_, events, columns) => {
  const entries = groupEvents(events);
  expect(entries.map((e) => `${e.event.name} ${e.column}/${e.totalColumns}`)).toEqual(columns);
});

test.each([
  ['ana.lopez@example.com', true],
  ['"ana lopez"@example.com', true],
  ['ana@[10.0.0.1]', true],
  ['ana@example', false],
  ['ana@example.c', false],
  ['ana@example.c0m', false],
  ['.ana@example.com', false],
  ['ana..lopez@example.com', false],
])('%s as an e-mail address: %s', (text, isValid) => {
  expect(getIsEmailValid(text)).toBe(isValid);
});

test('initials are those of the first three words', () => {
  expect(getInitials('ana  maría lópez ruiz')).toBe('AML');
});
