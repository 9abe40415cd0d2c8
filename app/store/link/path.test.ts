/*
 * Pins down how `fillPath` turns a template and its arguments into an address.
 */
import { fillPath } from './path';

// A single missing value leaves `x=` empty, while a spread object skips null and undefined but
// keeps `0`, `false` and empty strings. `queryString` goes in as it is.
test.each([
  [
    '/a/{args.id}?d={args.d}',
    { id: 'x/y z', d: '2024-05-06T10:00+02:00' },
    '/a/x%2Fy%20z?d=2024-05-06T10:00%2B02:00',
  ],
  [
    '/a?{args}',
    { page: 1, filter: '', none: undefined, isOn: false },
    '/a?page=1&filter=&isOn=false',
  ],
  ['/a?x={args.x}&{args.extraArgs}', { extraArgs: { page: 0, none: null } }, '/a?x=&page=0'],
  ['/a?x={args.x}&{args.extraArgs}', { x: 1 }, '/a?x=1'],
  ['/a?{args.queryString}&name=all', { queryString: 'name=A&name=B' }, '/a?name=A&name=B&name=all'],
  [
    '/a?{args.extraArgs}',
    { extraArgs: { page: 1, filters: { ids: [3, 4], answered: false, doctor: undefined } } },
    '/a?page=1&filters%5Bids%5D%5B%5D=3&filters%5Bids%5D%5B%5D=4&filters%5Banswered%5D=false',
  ],
  ['/a/{args.input.id}', { input: { id: 7 } }, '/a/7'],
])('%s with %j', (template, args, address) => {
  expect(fillPath(template, args)).toBe(address);
});

// Encoding leaves dots alone, so `/a/../b` would be resolved to `/b`.
test('a value that would lead to another resource is refused', () => {
  expect(() => fillPath('/a/{args.id}/b', { id: '..' })).toThrow();
});
