/*
 * Follows a choice of schedules from a block's values to the picker and on to the request. Each
 * row gives the doctor's schedules, those of an existing block or undefined for a new one, the id
 * shown and the ids sent.
 */
import type { Schedule } from '@/store/schedules/types';

import { choiceForNewBlock, findChosenId, getScheduleIds, listChoices } from './scheduleChoice';

const schedulesOf = (...ids: number[]) => ids.map((id) => ({ id, name: `${id}` }) as Schedule);
const three = schedulesOf(11, 12, 13);

test.each([
  ['a new block of one schedule', schedulesOf(11), undefined, 11, [11]],
  ['a new block of three schedules', three, undefined, -1, [11, 12, 13]],
  ['an old block in all of them', three, [13, 12, 11], -1, [13, 12, 11]],
  ['an old block in two of them', three, [12, 13], 12, [12, 13]],
])('%s', (_, schedules, ofBlock, shown, sent) => {
  const chosen = ofBlock ?? choiceForNewBlock(schedules);
  const shownId = findChosenId(chosen, schedules);
  expect(shownId).toBe(shown);
  // The shown id has to be among the options, or the picker would have no entry to display for it.
  expect(listChoices(schedules).map(({ id }) => id)).toContain(shownId);
  expect(getScheduleIds(chosen, schedules)).toEqual(sent);
});
