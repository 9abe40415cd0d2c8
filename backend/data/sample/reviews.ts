import { addDays } from '../time';
import type { Review } from '../types';

const comments = [
  'She took her time, explained everything and answered all my questions. I left without a doubt about my treatment.',
  'Very good doctor.',
  'I waited 40 minutes. The visit itself was fine.',
  'My mother, 84, was treated with great patience.\n\nThe surgery is easy to reach & has a lift.',
  'Excellent <3 I would come again "any time"!',
  'The bill was higher than agreed on the phone.',
  'Punctual, friendly and thorough. She called me the next day to ask how I was. That is rare nowadays, and I have seen many cardiologists in the last ten years, in Madrid and elsewhere. The examination took half an hour and she showed me the pictures of my heart, so that for the first time I understood what the matter is.',
];
const names = ['Ana T.', 'M. García', 'Wolfgang O.', 'Li', 'A patient', 'Σοφία', 'José Luis'];
const ratings = [5, 5, 3, 4.5, 5, 2, 5, 4];

/** Doctor, place and how many. The first has more than two pages. */
const counts: [number, number, number][] = [
  [101, 11, 14],
  [101, 12, 6],
  [101, 13, 3],
  [103, 16, 10],
  [102, 14, 2],
];

export function reviewsAround(now: string): Review[] {
  let id = 7000;
  return counts.flatMap(([doctorId, scheduleId, count]) =>
    Array.from({ length: count }, (_, index): Review => {
      const kind = id++ - 7000;
      const date = addDays(now, -2 - index * 9);
      const isAnswered = index % 4 === 1;
      const content = 'Thank you for your trust. See you at your next visit!';
      return {
        id,
        doctorId,
        scheduleId,
        signature: names[kind % names.length] ?? '',
        comment: comments[kind % comments.length] ?? '',
        date,
        rating: ratings[kind % ratings.length] ?? 5,
        isReported: index === 5,
        canBeAnswered: !isAnswered && index !== 6,
        answer: isAnswered
          ? { id: id + 500, content, date: addDays(date, 1), byClinic: scheduleId === 16 }
          : null,
      };
    }),
  );
}
