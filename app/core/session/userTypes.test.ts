/*
 * Runs numbers, texts and missing values through three of the account checks. The last three
 * columns are the expected answers, and they may overlap: 6 is a clinic and a secretary at once.
 */
import {
  isClinicUserTypeCode,
  isDoctorOrSecretaryUserTypeCode,
  isSecretaryUserTypeCode,
} from './userTypes';

test.each([
  ['a number', 6, true, false, true],
  ['text', '4', false, true, true],
  ['text with more around it', ' 3 x', true, false, false],
  ['no number', 'x3', false, false, false],
  ['nothing', null, false, false, false],
  ['the empty text', '', false, false, false],
])('tells an account by %s', (_, code, isClinic, isDoctorOrSecretary, isSecretary) => {
  expect(isClinicUserTypeCode(code)).toBe(isClinic);
  expect(isDoctorOrSecretaryUserTypeCode(code)).toBe(isDoctorOrSecretary);
  expect(isSecretaryUserTypeCode(code)).toBe(isSecretary);
});
