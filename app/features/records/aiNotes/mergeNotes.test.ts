/*
 * Checks how HTML notes are divided among an episode's fields, and how two edited versions of the
 * same notes are joined. A table of cases runs through getAInotesForEpisode, with small helpers
 * building the fields and headings, and a separate test covers joinNotes.
 */
import { type CustomField, FIELD_TYPES } from '@/store/records/types';

import { getAInotesForEpisode, joinNotes } from './mergeNotes';

const { TEXT_FIELD, LONG_TEXT_FIELD, DIAGNOSIS, CLINICAL_EXAMINATION, DOCUMENT } = FIELD_TYPES;

/**
 * The cases share one id, which does no harm because merging matches fields by label.
 */
const field = (label: string, value?: unknown, type: number = LONG_TEXT_FIELD): CustomField => ({
  id: 1,
  label,
  type,
  value,
});
/**
 * What a section becomes when no field has its label: no id, and a state that has to equal
 * STATE_TYPES.ACTIVE.
 */
const added = (label: string, value: string) => ({
  label,
  value,
  type: LONG_TEXT_FIELD,
  state: 1,
  sequenceNumber: 0,
});
const heading = (label: string) => `<p><strong>${label}</strong></p>`;
const json = JSON.stringify;

// Each row holds a name, the notes, the fields before and the fields expected. In the case of the
// repeated heading, the first "Plan" adds a field with "a", "Empty" is added behind it, and the
// second "Plan" finds the field just added and makes it "ab".
test.each<[string, string, CustomField[], CustomField[]]>([
  [
    'each section to its field, new ones last',
    `<p>intro</p>${heading('Anamnesis')}<p>new</p>\n<p><b>Plan</b></p><p>b</p>`,
    [field('Anamnesis', '<p>old</p>'), field('Other', 'x')],
    [field('Anamnesis', '<p>old</p><p>new</p>'), field('Other', 'x'), added('Plan', '<p>b</p>')],
  ],
  ['no heading, no change', '<p>a</p>', [field('A', 'x')], [field('A', 'x')]],
  [
    'what only looks like a heading stays text',
    `${heading(' A ')}<p><strong>A</strong> b</p><P><STRONG>A</STRONG></P><h1>A</h1>`,
    [field('A', undefined, TEXT_FIELD)],
    [field('A', '<p><strong>A</strong> b</p><P><STRONG>A</STRONG></P><h1>A</h1>', TEXT_FIELD)],
  ],
  [
    'a heading twice, another without a text',
    `${heading('Plan')}a${heading('Empty')}${heading('Plan')}b`,
    [],
    [added('Plan', 'ab'), added('Empty', '')],
  ],
  [
    'fields of one name all stay',
    `${heading('A')}c`,
    [field('A', 'a'), field('A', 'b')],
    [field('A', 'ac'), field('A', 'b')],
  ],
  [
    'a diagnosis keeps its codes',
    `${heading('D')}b`,
    [field('D', json({ codes: ['I10'], value: 'a' }), DIAGNOSIS)],
    [field('D', json({ codes: ['I10'], value: 'ab' }), DIAGNOSIS)],
  ],
  [
    'a diagnosis that is no JSON',
    `${heading('D')}b`,
    [field('D', 'a {', DIAGNOSIS)],
    [field('D', json({ codes: [], value: 'a {b' }), DIAGNOSIS)],
  ],
  [
    'an examination and a document keep their form',
    `${heading('E')}b${heading('F')}c`,
    [
      field('E', json({ exams: [{ code: '1' }] }), CLINICAL_EXAMINATION),
      field('F', [{ label: 'x', value: 'y' }], DOCUMENT),
    ],
    [
      field('E', json({ exams: [{ code: '1' }, { description: 'b' }] }), CLINICAL_EXAMINATION),
      field(
        'F',
        [
          { label: 'x', value: 'y' },
          { label: 'F', value: 'c' },
        ],
        DOCUMENT,
      ),
    ],
  ],
])('%s', (_, notes, fields, merged) => {
  expect(getAInotesForEpisode(notes, fields)).toEqual(merged);
});

test('of notes that were changed in two places, only the sections changed here follow', () => {
  const before = `${heading('Anamnesis')}<p>Cough</p>${heading('Plan')}<p>Rest</p>`;
  const theirs = before.replace('Cough', 'Cough since May');
  // Splits into three pieces: the lone paragraph, the unchanged Anamnesis and the new Plan.
  // Anamnesis is found in the earlier text, so just the other two follow.
  const own = `<p>Alone</p>${before.replace('Rest', 'Rest, tea')}`;
  const changed = `<p>Alone</p>${heading('Plan')}<p>Rest, tea</p>`;
  // The pattern leaves the translated notice open. The sample texts go in unescaped, so they must
  // stay free of characters that are special in a regular expression.
  expect(joinNotes(theirs, own, before)).toMatch(new RegExp(`^${theirs}<p>.*</p>${changed}$`));
  expect(joinNotes(theirs, before, before)).toBe(theirs);
});
