/*
 * Turns the unknown values of a request into typed ones, or throws the refusal that becomes the
 * answer. A handler usually passes the body through fields first, which settles that it is an
 * object and that the required names are there, and then gives single values to the narrower
 * checks. Those return the value, converted where needed, so callers should go on with the result
 * and not with what they passed in. Bad input gives 400, an unknown record 404.
 */
import { toLocal } from '../data/time';
import { badRequest, notFound } from './refusal';

export type Fields = Record<string, unknown>;

/**
 * Zero and false count as filled, so a required flag may be false.
 */
const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '';

/** The body as a JSON object that has the named fields filled. */
export function fields(body: unknown, ...required: string[]): Fields {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw badRequest('The body must be a JSON object');
  }
  const given = body as Fields;
  const missing = required.filter((name) => !isFilled(given[name]));
  if (missing.length) throw badRequest(`Required: ${missing.join(', ')}`);
  return given;
}

export function list(value: unknown, name: string): unknown[] {
  if (!Array.isArray(value)) throw badRequest(`${name} must be a list`);
  return value;
}

export function text(value: unknown, name: string): string {
  if (typeof value !== 'string') throw badRequest(`${name} must be a text`);
  return value;
}

export function flag(value: unknown, name: string): boolean {
  if (typeof value !== 'boolean') throw badRequest(`${name} must be true or false`);
  return value;
}

/** A whole number, also as a text: forms and addresses hold them so. */
export function integer(value: unknown, name: string): number {
  // Number('') is 0, so a blank text is left as it is and refused below; "12" becomes 12.
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (!Number.isInteger(number)) throw badRequest(`${name} must be a whole number`);
  return number as number;
}

export const integers = (value: unknown, name: string) =>
  list(value, name).map((entry) => integer(entry, name));

/** Any date-time text as local time, the form in which the data holds it. */
export function dateTime(value: unknown, name: string): string {
  const local = typeof value === 'string' ? toLocal(value) : undefined;
  if (!local) throw badRequest(`${name} must be a date and time`);
  return local;
}

export function day(value: unknown, name: string): string {
  // The pattern fixes the shape, and toLocal must accept the text as well.
  const isDay = typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value) && toLocal(value);
  if (!isDay) throw badRequest(`${name} must be a date, YYYY-MM-DD`);
  return value;
}

export function time(value: unknown, name: string): string {
  if (typeof value !== 'string' || !/^([01]\d|2[0-3]):[0-5]\d$/.test(value)) {
    throw badRequest(`${name} must be a time, HH:mm`);
  }
  return value;
}

/** A record by its id, or 404. */
export function find<T>(records: Record<string, T>, id: unknown, what: string): T {
  // Object.hasOwn keeps inherited names such as "constructor" from passing as records.
  const record = Object.hasOwn(records, String(id)) ? records[String(id)] : undefined;
  if (!record) throw notFound(what);
  return record;
}

/** One page of a list; a page after the last is empty. */
export function paged<T>(
  all: T[],
  query: URLSearchParams,
  firstNumber: 0 | 1,
  names = { page: firstNumber ? 'pageNumber' : 'page', pageSize: 'pageSize' },
) {
  // Only an absent parameter gets the default; an empty one reaches integer as a blank text and is
  // refused.
  const pageNumber = integer(query.get(names.page) ?? firstNumber, names.page);
  const pageSize = integer(query.get(names.pageSize) ?? 20, names.pageSize);
  if (pageNumber < firstNumber || pageSize < 1 || pageSize > 200) {
    throw badRequest(`${names.page} or ${names.pageSize} is out of range`);
  }
  // With firstNumber 1, page 3 of 20 starts at index 40; 45 entries make 3 pages, so that page
  // holds 5 and is the last. An empty list has 0 pages, and its first page is also the last.
  const from = (pageNumber - firstNumber) * pageSize;
  const pagesAmount = Math.ceil(all.length / pageSize);
  return {
    pageNumber,
    pageSize,
    total: all.length,
    pagesAmount,
    firstPage: pageNumber === firstNumber,
    lastPage: pageNumber - firstNumber >= pagesAmount - 1,
    page: all.slice(from, from + pageSize),
  };
}
