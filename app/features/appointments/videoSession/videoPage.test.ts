/*
 * Checks the sign-in cookies and the recognition of the message that ends a call.
 */
import { getSignInCookies, isDisconnected } from './videoPage';

test('the page is signed in by two cookies, which no token can end early', () => {
  expect(getSignInCookies({ tokenType: 'Bearer', accessToken: 'abc.D-_1 "x"' })).toEqual([
    'vintaAuth=bearer%20abc.D-_1%20%22x%22',
    'mkplAuth=bearer%20abc.D-_1%20%22x%22',
  ]);
});

// The text null is valid JSON without an event, while the bare word fails to parse; both give
// false.
test.each([
  ['{"event":"disconnected"}', true],
  ['{"event":"connected"}', false],
  ['null', false],
  ['disconnected', false],
])('%s ends the call: %s', (message, expected) => {
  expect(isDisconnected(message)).toBe(expected);
});
