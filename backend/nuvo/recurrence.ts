/*
 * Works out the starts of a repeating visit as date-time strings, which compare in order of time.
 * Two generators offer candidates, one by weeks and one by months, and neither ends by itself:
 * seriesOf stops drawing from them at the end date or at the highest count.
 */
import { addDays, mondayOf, weekday } from '../data/time';
import type { Recurrence } from '../data/types';

const MOST_VISITS = 100;
const DEFAULT_VISITS = 10;
const SAME_WEEKDAY = 1;

type Rule = Omit<Recurrence, 'id' | 'onConflict'>;

function* weekly(start: string, { interval, repeatSettings }: Rule): Generator<string> {
  // One bit for each weekday, with Sunday as bit 0: 10 is 2 + 8, so Monday and Wednesday. Without
  // a mask the weekday of the start is used.
  const days = repeatSettings || 1 << weekday(start);
  const time = start.slice(10);
  for (let week = `${mondayOf(start)}${time}`; ; week = addDays(week, 7 * interval)) {
    for (let offset = 0; offset < 7; offset++) {
      const next = addDays(week, offset);
      // The first week is walked from its Monday, so its days before the start have to be skipped.
      if (next >= start && days & (1 << weekday(next))) yield next;
    }
  }
}

function* monthly(start: string, { interval, repeatSettings }: Rule): Generator<string> {
  const [year = 0, month = 0, date = 0] = start.slice(0, 10).split('-').map(Number);
  for (let months = 0; ; months += interval) {
    const first = new Date(Date.UTC(year, month - 1 + months, 1));
    const firstDay = first.toISOString().slice(0, 10);
    // Days from the 1st to the first such weekday. For a start on Wednesday the 15th and a month
    // that begins on a Friday, (3 - 5 + 7) % 7 is 5; 7 * floor(14 / 7) adds 14, and offset 19 is
    // the 20th, again the third Wednesday.
    const shift = (weekday(start) - first.getUTCDay() + 7) % 7;
    const offset =
      repeatSettings === SAME_WEEKDAY ? shift + 7 * Math.floor((date - 1) / 7) : date - 1;
    const next = addDays(`${firstDay}${start.slice(10)}`, offset);
    // A fifth Friday or a 31st that the month doesn't have is left out.
    if (next.slice(0, 7) === firstDay.slice(0, 7)) yield next;
  }
}

/** The starts of a series, the first one included. */
export function seriesOf(start: string, rule: Rule): string[] {
  const starts: string[] = [];
  // An end date makes the count irrelevant, except that no series passes 100 visits; an absent or
  // zero count means 10.
  const most = Math.min(rule.endOn ? MOST_VISITS : rule.endAfter || DEFAULT_VISITS, MOST_VISITS);
  for (const next of (rule.recurrentType === 3 ? monthly : weekly)(start, rule)) {
    if (starts.length >= most || (rule.endOn && next > rule.endOn)) return starts;
    starts.push(next);
  }
  return starts;
}
