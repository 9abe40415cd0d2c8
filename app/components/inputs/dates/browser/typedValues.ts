import { withTime } from '../pickedDates';

const SEPARATED_DATE = /^(\d{1,2})\D(\d{1,2})(?:\D(\d{4}|\d{2}))?$/;
const PLAIN_DATE = /^(\d{2})(\d{2})(\d{4}|\d{2})?$/;
const TIME = /^(\d{1,2})(?:\D?(\d{2}))?$/;

/** Day, month and year in any usual writing; without a year, that of `near`. */
export function parseTypedDate(text: string, near: Date): Date | undefined {
  const trimmed = text.trim();
  const parts = trimmed.match(SEPARATED_DATE) ?? trimmed.match(PLAIN_DATE) ?? [];
  const [, day, month, year = String(near.getFullYear())] = parts;
  if (!day || !month) return undefined;
  const date = new Date(toFullYear(year, near), Number(month) - 1, Number(day), 12);
  // Days and months that don't exist run over into the next ones.
  const exists = date.getDate() === Number(day) && date.getMonth() === Number(month) - 1;
  return exists && date.getFullYear() >= 1900 ? date : undefined;
}

/** Two digits mean the year up to twenty years ahead, else one in the past. */
function toFullYear(year: string, near: Date): number {
  if (year.length > 2) return Number(year);
  const latest = near.getFullYear() + 20;
  const century = latest - (latest % 100);
  const full = century + Number(year);
  return full > latest ? full - 100 : full;
}

/** Hours alone, or with minutes in any usual writing, on the day of `date`. */
export function parseTypedTime(text: string, date: Date): Date | undefined {
  const [, hours, minutes = '0'] = text.trim().match(TIME) ?? [];
  if (!hours || Number(hours) > 23 || Number(minutes) > 59) return undefined;
  return withTime(date, new Date(2000, 0, 1, Number(hours), Number(minutes)));
}
