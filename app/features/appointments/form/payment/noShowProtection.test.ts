/*
 * Checks which patients a schedule protects by default and which visits can be protected at all.
 */
import { canBeProtected, getDefaultProtection } from './noShowProtection';

// Undefined means that nobody knows yet whether the patient is new: even 3, which covers both
// kinds, then gives false.
test.each([
  [0, true, false],
  [1, true, true],
  [1, false, false],
  [2, true, false],
  [2, false, true],
  [3, false, true],
  [3, undefined, false],
  [null, true, false],
])('a schedule set to %s, new patient %s: protected %s', (upfront, isNew, expected) => {
  expect(getDefaultProtection(upfront, isNew)).toBe(expected);
});

test('only who can be asked in time is asked to pay in advance', () => {
  const startDateTime = new Date(Date.now() + 72 * 60 * 60_000);
  const visit = { isEditing: false, startDateTime, patient: { id: 1, phone: '+34600' } as never };
  expect(canBeProtected(visit)).toBe(true);
  // The cases from here on each break one condition of the visit that passed above.
  expect(canBeProtected({ ...visit, startDateTime: new Date() })).toBe(false);
  expect(canBeProtected({ ...visit, patient: { id: 1 } as never })).toBe(false);
  expect(canBeProtected({ ...visit, recurrentSettings: { recurrentType: 2 } as never })).toBe(
    false,
  );
  // It takes both values to fail: scheduledBy counts only while editing.
  expect(canBeProtected({ ...visit, isEditing: true, scheduledBy: 1 })).toBe(false);
});
