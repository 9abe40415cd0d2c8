import { toLocal } from '../data/time';
import { badRequest, notFound } from './refusal';

export type Fields = Record<string, unknown>;

/** The body as a JSON object that has the named fields filled. */
export function fields(body: unknown, ...required: string[]): Fields {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw badRequest('The body must be a JSON object');
  }
  const given = body as Fields;
  const missing = required.filter((name) => given[name] === undefined || given[name] === null);
  if (missing.length) throw badRequest(`Required: ${missing.join(', ')}`);
  return given;
}

export function text(value: unknown, name: string): string {
  if (typeof value !== 'string') throw badRequest(`${name} must be a text`);
  return value;
}

export function integer(value: unknown, name: string): number {
  const number = typeof value === 'string' && value !== '' ? Number(value) : value;
  if (!Number.isInteger(number)) throw badRequest(`${name} must be a whole number`);
  return number as number;
}

export function integers(value: unknown, name: string): number[] {
  if (!Array.isArray(value)) throw badRequest(`${name} must be a list`);
  return value.map((entry) => integer(entry, name));
}

/** Any date-time text as local time, the form in which the data holds it. */
export function dateTime(value: unknown, name: string): string {
  const local = typeof value === 'string' ? toLocal(value) : undefined;
  if (!local) throw badRequest(`${name} must be a date and time`);
  return local;
}

/** A record by its id, or 404. */
export function find<T>(records: Record<string, T>, id: unknown, what: string): T {
  const record = Object.hasOwn(records, String(id)) ? records[String(id)] : undefined;
  if (!record) throw notFound(what);
  return record;
}
