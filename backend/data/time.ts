/**
 * The data holds date-times as local texts, "2026-05-04T09:30:00": they sort as texts and read
 * the same in every answer. Arithmetic treats them as UTC, so a clock change can't shift them.
 */
const MINUTE = 60_000;
const DAY = 24 * 60;

const millis = (local: string) => Date.parse(`${local}Z`);
const fromMillis = (value: number) => new Date(value).toISOString().slice(0, 19);

const fromDate = (date: Date) => fromMillis(date.getTime() - date.getTimezoneOffset() * MINUTE);

/** Reads any ISO 8601 text, with or without a zone. */
export function toLocal(text: string): string | undefined {
  const hasZone = /(Z|[+-]\d\d:?\d\d)$/.test(text) && text.includes('T');
  const value = hasZone ? Date.parse(text) : millis(text.includes('T') ? text : `${text}T00:00`);
  if (Number.isNaN(value)) return undefined;
  return hasZone ? fromDate(new Date(value)) : fromMillis(value);
}

/** The same moment in UTC, for the few answers that are read so. */
export const toUtc = (local: string) => new Date(local).toISOString().slice(0, 19);

/** The clock of the data: the machine's, moved by what the last reset asked for. */
export const nowIn = (data: { clockOffset: number }) =>
  fromDate(new Date(Date.now() + data.clockOffset));

export const addMinutes = (local: string, minutes: number) =>
  fromMillis(millis(local) + minutes * MINUTE);
export const addDays = (local: string, days: number) => addMinutes(local, days * DAY);
export const minutesBetween = (from: string, to: string) => (millis(to) - millis(from)) / MINUTE;

export const secondsBetween = (from: string, to: string) => (millis(to) - millis(from)) / 1000;

export const dayOf = (local: string) => local.slice(0, 10);
export const at = (day: string, time: string) => `${day}T${time}:00`;
export const weekday = (local: string) => new Date(millis(at(dayOf(local), '00:00'))).getUTCDay();

/** The Monday of the week, as a day. */
export const mondayOf = (local: string) =>
  dayOf(addDays(at(dayOf(local), '00:00'), -((weekday(local) + 6) % 7)));

export function daysBetween(from: string, to: string): string[] {
  const days: string[] = [];
  for (let day = at(dayOf(from), '00:00'); day <= to; day = addDays(day, 1)) days.push(dayOf(day));
  return days;
}
