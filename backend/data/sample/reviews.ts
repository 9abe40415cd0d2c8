/*
 * Spreads seven sample texts over the places in `counts`, going back in time from `now`. Text,
 * date, answer and report follow from the position within a place, so the same `now` gives the
 * same reviews.
 */
import { addDays } from '../time';
import type { Review } from '../types';

/** Comment, stars and signature; they fit any of the doctors. */
const samples: [string, number, string][] = [
  [
    'My mother, 84, was treated with great patience.\n\nThe surgery is easy to reach & has a lift.',
    4.5,
    'Li',
  ],
  ['Excellent <3 I would come again "any time"!', 5, 'A patient'],
  ['The bill was higher than agreed on the phone.', 2, 'Σοφία'],
  [
    'Punctual, friendly and thorough, with a call the next day to ask how I was. That is rare nowadays, and I have seen many doctors in the last ten years, in Madrid and elsewhere. The examination took half an hour, and for the first time I understood what the matter is.',
    4,
    'José Luis',
  ],
  [
    'Took all the time it needed, explained everything and answered all my questions. I left without a doubt about my treatment.',
    5,
    'Ana T.',
  ],
  ['Very good doctor.', 5, 'M. García'],
  ['I waited 40 minutes. The visit itself was fine.', 3, 'Wolfgang O.'],
];

/** Doctor, place and how many. The first has more than two pages. */
const counts: [number, number, number][] = [
  [101, 11, 14],
  [101, 12, 6],
  [101, 13, 3],
  [103, 16, 10],
  [102, 14, 2],
];

export function reviewsAround(now: string): Review[] {
  // Outside the loops, so that ids run on from place to place: 7001 to 7014 for the first, 7015
  // for the next. Answers add 500, which stays clear of the reviews up to 500 of them.
  let id = 7000;
  return counts.flatMap(([doctorId, scheduleId, count]) =>
    Array.from({ length: count }, (_, index): Review => {
      id += 1;
      // A doctor's three places are reviewed on the same days, each in other words.
      const sample = samples[(scheduleId + index * 3) % samples.length];
      const [comment, rating, signature] = sample ?? ['', 5, ''];
      // The newest is two days old, so an answer one day later never lies in the future.
      const date = addDays(now, -2 - index * 9);
      // Positions 1, 5, 9 and 13. Number 6 has no answer and can't be given one either.
      const isAnswered = index % 4 === 1;
      const content = 'Thank you for your trust. See you at your next visit!';
      return {
        id,
        doctorId,
        scheduleId,
        signature,
        comment,
        date,
        rating,
        isReported: index === 5,
        canBeAnswered: !isAnswered && index !== 6,
        answer: isAnswered
          ? { id: id + 500, content, date: addDays(date, 1), byClinic: scheduleId === 16 }
          : null,
      };
    }),
  );
}
