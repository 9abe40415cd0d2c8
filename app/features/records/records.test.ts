/*
 * Pins down the pure functions behind the records screens: reading stored field values, choosing
 * fields for a preview, sorting visits into sections and colouring a visit's dot. Nothing is
 * rendered or fetched; each test passes plain values in and compares what comes back.
 */
import { readDiagnosis, readExamination } from '@/store/records/fieldValues';
import { FIELD_TYPES } from '@/store/records/types';

import { listPreviewFields } from './episodes/preview';
import { listVisitRows } from './visits/rows';
import { getAppointmentStatusColor } from './visits/statusColor';

// Covers the stored forms: nothing, plain words, JSON text and a ready object. '38' is valid JSON
// too, yet it has to stay the text '38'.
test.each([
  [undefined, { codes: [], value: '' }],
  ['', { codes: [], value: '' }],
  ['Flu', { codes: [], value: 'Flu' }],
  ['38', { codes: [], value: '38' }],
  ['{"codes":null,"value":null,"id":7}', { codes: [], value: '', id: 7 }],
  [
    { codes: ['I10'], value: '<p>a</p>' },
    { codes: ['I10'], value: '<p>a</p>' },
  ],
])('the diagnosis %j is read as %j', (stored, expected) => {
  // Unknown keys such as id survive the reading, while null codes and a null value become an empty
  // list and an empty text.
  expect(readDiagnosis(stored)).toEqual(expected);
});

test('an examination that is no list of exams keeps its words', () => {
  expect(readExamination('Sinus rhythm')).toEqual({ exams: [], text: 'Sinus rhythm' });
  // The null entry is dropped, so code that maps over the exams can destructure each one.
  expect(readExamination('{"exams":[null,{"code":"a"}],"id":7}')).toEqual({
    exams: [{ code: 'a' }],
    id: 7,
  });
});

const text = (id: number, length: number, type: number = FIELD_TYPES.TEXT_FIELD) => ({
  id,
  label: '',
  type,
  value: 'a'.repeat(length),
});

test('a preview ends with the field that crosses its limit, and skips what has no reader', () => {
  const fields = [
    text(1, 100),
    text(2, 0),
    text(3, 500, FIELD_TYPES.PRIVATE_NOTE),
    text(4, 100),
    text(5, 50),
    text(6, 10),
  ];
  // Field 2 is empty and field 3 is a private note, so neither counts. The sum runs 100, 200, 250:
  // field 5 crosses 240 and is kept whole, and field 6 is left out.
  expect(listPreviewFields(fields, 240).map(({ id }) => id)).toEqual([1, 4, 5]);
});

test('a preview of a long text is cut outside of its tags', () => {
  const value = `${'a'.repeat(2495)}<strong>b</strong>`;
  // The result stops before the opening tag, so no half tag is left at its end.
  expect(listPreviewFields([{ ...text(1, 0), value }], 240)[0]?.value).toBe('a'.repeat(2495));
});

test('today always has its section; a visit later today is the next one', () => {
  const today = new Date('2026-05-06T09:00:00');
  // The cast lets a visit with just the two properties that the sorting needs pass as a full one.
  const visit = (id: number, startDateTime: string) => ({ id, startDateTime }) as never;
  const sections = (next: string[], past: string[]) =>
    listVisitRows(
      next.map((at) => visit(1, at)),
      past.map((at) => visit(2, at)),
      today,
    ).map(({ id, section }) => `${section}: ${id}`);
  // At 09:00 the visit of 18:00 is the next one, although it is today; the one of 08:00 fills
  // today's section.
  expect(sections(['2026-05-06T18:00:00'], ['2026-05-06T08:00:00', '2026-05-05T08:00:00'])).toEqual(
    ['Next visit: visit 1', 'Today: visit 2', 'History: visit 2'],
  );
  expect(sections([], [])).toEqual(['Today: none today']);
});

test.each([
  [0, 1, '#00b39b'],
  [0, 0, '#627282'],
  [9, 1, '#627282'],
  [7, 1, '#e74c3c'],
])('a visit of status %i and attendance %i has the dot %s', (status, attendance, color) => {
  // Status 0 takes its colour from the attendance, whereas status 9 stays grey even with
  // attendance 1.
  expect(getAppointmentStatusColor(status, attendance)).toBe(color);
});
