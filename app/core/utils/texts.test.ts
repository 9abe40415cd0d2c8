/*
 * Checks that a double space yields no initial and that a fourth word is left out.
 */
import { getInitials } from './texts';

test('initials are those of the first three words', () => {
  expect(getInitials('ana  maría lópez ruiz')).toBe('AML');
});
