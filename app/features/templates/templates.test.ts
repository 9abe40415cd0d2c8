/*
 * Checks the rules that follow from a template's type number, and which id its editor starts with.
 * The ranges are tried at their edges: 199 is still a quick reply, 200 is already automatic.
 */
import type { TemplateRecord } from './requests';
import { canBeSentTo, getEditorParams, isAutomatic, isQuickReply } from './templates';

/**
 * The id equals the type, so the 103 expected in the last test is the record's own id. The name of
 * the preview is the same for all numbers, so only the type can tell them apart.
 */
const record = (type: number, own: Partial<TemplateRecord> = {}) =>
  ({ id: type, type, viewName: 'REQUEST_BOOKING', ...own }) as TemplateRecord;

test('the kind of a template follows from its number', () => {
  const numbers = [0, 99, 100, 199, 200, 299, 300];
  expect(numbers.filter((type) => isQuickReply(record(type)))).toEqual([100, 199]);
  expect(numbers.filter((type) => isAutomatic(record(type)))).toEqual([200, 299]);
});

// Types 0 and 102 have no condition and are offered each time.
test.each([
  [{}, [0, 102]],
  [{ futureBookingId: 7 }, [0, 101, 102]],
  [{ canBookOnline: true }, [0, 102, 103]],
])('a patient with %j is offered what fits', (patient, offered) => {
  expect([0, 101, 102, 103].filter((type) => canBeSentTo(record(type), patient))).toEqual(offered);
});

test("a text of the doctor's own is added to the platform's where there is none, else changed", () => {
  const texts = [null, '', 'Are you coming?'];
  const ids = texts.map((customText) => getEditorParams(record(103, { customText })).id);
  expect(ids).toEqual([undefined, undefined, 103]);
});
