/*
 * Pins the text of a schedule's address: full, street only, phone only, and empty for an online
 * schedule even when it has an address.
 */
import { getScheduleAddressText } from './addressText';

/**
 * Without a province, to show that a missing part leaves no stray comma.
 */
const place = { address: 'Calle Mayor 1', postalCode: '28013', cityName: 'Madrid', phone: '910' };

test.each([
  [place, false, 'Calle Mayor 1, 28013, Madrid · 910'],
  [place, true, 'Calle Mayor 1'],
  [{ phone: '910' }, false, '910'],
  [{ ...place, isVirtual: true }, false, ''],
  [{ ...place, isVirtual: true }, true, ''],
])('%j, address only %s: "%s"', (schedule, isAddressOnly, text) => {
  expect(getScheduleAddressText(schedule, isAddressOnly)).toBe(text);
});
