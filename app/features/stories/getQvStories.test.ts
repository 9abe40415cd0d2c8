/*
 * Checks which pages a record yields, in what order and with which button, and how the numbers
 * enter the titles. The table compares names and buttons only, whereas the last test compares
 * English wording, so the language is loaded and chosen once before the tests run.
 */
import { loadCulture, loc } from '@/core/localisation';

import { getQvStories } from './getQvStories';

beforeAll(async () => {
  await loadCulture('en-US');
  await loc.changeLanguage('en-US');
});

const everything = {
  profileViews: 1,
  patientsAttended: 2,
  visitsPerformed: 3,
  reviewsReceived: 4,
  averageRating: 4.5,
};
/**
 * Zero, null and the two statistics left out here all count as nothing to tell, so none of them
 * gets a page.
 */
const nothing = { profileViews: 0, patientsAttended: null, averageRating: 0 };

test.each([
  ['no record', null, ['presentation', 'thanks: finish']],
  [
    'a year without anything',
    { ...nothing, profileCompleteness: 80 },
    ['presentation', 'thanks: finish'],
  ],
  [
    'only a better plan',
    { ...nothing, canBeUpsold: true },
    ['presentation', 'thanks', 'canBeUpsold: plans'],
  ],
  [
    'everything',
    { ...everything, canBeUpsold: true },
    [
      'presentation',
      'profileViews',
      'patientsAttended',
      'visitsPerformed',
      'reviewsReceived',
      'averageRating',
      'thanks',
      'canBeUpsold: plans',
    ],
  ],
])('%s', (_, record, expected) => {
  const stories = getQvStories(record).map(
    ({ name, showFinishReviewButton, showPlansButton }) =>
      name + (showFinishReviewButton ? ': finish' : '') + (showPlansButton ? ': plans' : ''),
  );
  expect(stories).toEqual(expected);
});

test('titles tell the numbers as they are', () => {
  const titles = getQvStories(everything, { name: 'Ana' }).map(({ title }) => title);
  // Order and the remaining titles are ignored here; 1 and 2 cover the singular and the plural.
  expect(titles).toEqual(
    expect.arrayContaining([
      'Ana, your profile got 1 view',
      '2 patients came to you with an issue',
      'Your profile has now an average rating of 4.5',
    ]),
  );
});
