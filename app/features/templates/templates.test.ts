import type { TemplateRecord } from './requests';
import { canBeSentTo, getEditorParams, isAutomatic, isQuickReply } from './templates';

const record = (type: number, own: Partial<TemplateRecord> = {}) =>
  ({ id: type, type, viewName: 'REQUEST_BOOKING', ...own }) as TemplateRecord;

test('the kind of a template follows from its number', () => {
  const numbers = [0, 99, 100, 199, 200, 299, 300];
  expect(numbers.filter((type) => isQuickReply(record(type)))).toEqual([100, 199]);
  expect(numbers.filter((type) => isAutomatic(record(type)))).toEqual([200, 299]);
});

test.each([
  [{}, [0, 102]],
  [{ futureBookingId: 7 }, [0, 101, 102]],
  [{ canBookOnline: true }, [0, 102, 103]],
])('a patient with %j is offered what fits', (patient, offered) => {
  expect([0, 101, 102, 103].filter((type) => canBeSentTo(record(type), patient))).toEqual(offered);
});

test('a text that nobody has changed is added; one that was emptied is changed', () => {
  expect(getEditorParams(record(103, { id: '103-REQUEST_BOOKING' })).id).toBeUndefined();
  expect(getEditorParams(record(103, { id: 1104, customText: '' })).id).toBe(1104);
});
