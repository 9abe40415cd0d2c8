/*
 * Pins down how a key and its arguments become a text: the key's spelling, the plural form picked
 * by count, and the filling of placeholders. One small table serves all the cultures tested, so it
 * holds both the `_plural` form and the numbered forms that Polish and Czech use.
 */
import type { Culture } from './cultures';
import { lookUp, type TranslationArgs } from './lookUp';

const table = {
  age_anos: '{{age}} years old',
  days: '{{count}} day',
  days_plural: '{{count}} days',
  days_0: 'one',
  days_1: 'few',
  days_2: 'many',
  paciente: 'Patient',
  mail: 'Dear {{name}}, on {{date}} see {0} and %@',
  and: 'and',
  empty: '',
  'last_patient ': 'with a blank',
};

// `paciente` has no plural entry, so a count of 3 falls back to the bare key.
test.each<[string, TranslationArgs | undefined, string | undefined]>([
  ['age-anos', { age: 7 }, '7 years old'],
  ['age_anos', { Age: 7 }, '{{age}} years old'],
  ['mail', { name: '{{date}} $&', date: '3 May' }, 'Dear {{date}} $&, on 3 May see {0} and %@'],
  ['last-patient ', undefined, 'with a blank'],
  ['last-patient', undefined, undefined],
  ['constructor', undefined, undefined],
  ['Wrong password: try again.', undefined, undefined],
  ['empty', undefined, ''],
  ['and', undefined, 'and'],
  ['and', {}, undefined],
  ['days', { count: 1 }, '1 day'],
  ['days', { count: 0 }, '0 days'],
  ['days', { count: true }, 'true day'],
  ['days_plural', { count: 1 }, '1 days'],
  ['paciente', { count: 3 }, 'Patient'],
])('%s with %j reads %j', (key, args, text) => {
  expect(lookUp(table, 'en-US', key, args)).toBe(text);
});

test.each<[Culture, string]>([
  ['en-US', '18,450.5 days'],
  ['de-DE', '18.450,5 days'],
])('%s writes a count as %s', (culture, text) => {
  expect(lookUp(table, culture, 'days', { count: 18_450.5 })).toBe(text);
});

test.each<[Culture, string, number[]]>([
  ['pl-PL', 'one', [1]],
  ['pl-PL', 'few', [2, 4, 22, 104]],
  ['pl-PL', 'many', [0, 5, 11, 12, 14, 21, 112, 1.5]],
  ['cs-CZ', 'one', [1]],
  ['cs-CZ', 'few', [2, 3, 4]],
  ['cs-CZ', 'many', [0, 5, 22, 1.5]],
])('%s uses the form for %s', (culture, form, counts) => {
  expect(counts.map((count) => lookUp(table, culture, 'days', { count }))).toEqual(
    counts.map(() => form),
  );
});
