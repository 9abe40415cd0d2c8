import type { Dayjs } from 'dayjs';
import cs from 'dayjs/locale/cs';

const months = cs.months ?? [];
const monthsAfterDay =
  'ledna února března dubna května června července srpna září října listopadu prosince'.split(' ');

/** Czech bends a month's name after the day: "prosinec 2026", but "23. prosince". */
const getMonth = (date: Dayjs, pattern: string) =>
  (/D\.? MMMM/.test(pattern) ? monthsAfterDay : months)[date.month()];

export default {
  ...cs,
  // The form in which Day.js takes both cases, which its types don't know.
  months: Object.assign(getMonth, { s: months, f: monthsAfterDay }) as unknown as string[],
};
