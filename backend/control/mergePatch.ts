import { sampleData } from '../data/sample';
import type { Data } from '../data/types';

type Json = Record<string, unknown>;

const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A JSON merge patch: null removes, records merge, everything else replaces. */
export function mergePatch(target: unknown, patch: unknown): unknown {
  if (!isRecord(patch)) return patch;
  const merged: Json = isRecord(target) ? { ...target } : {};
  for (const [key, value] of Object.entries(patch)) {
    if (value === null) delete merged[key];
    else merged[key] = mergePatch(merged[key], value);
  }
  return merged;
}

/** A patch may remove a whole table (`{"patients": null}`); an empty one takes its place. */
export function withTables(data: Data): Data {
  const fill = (given: Json, usual: Json) => {
    for (const [key, value] of Object.entries(usual)) {
      if (key in given) continue;
      given[key] = isRecord(value) ? {} : Array.isArray(value) ? [] : value;
    }
  };
  const usual = sampleData('2026-01-05T10:00:00');
  fill(data as unknown as Json, usual as unknown as Json);
  fill(data.sso as unknown as Json, usual.sso as unknown as Json);
  return data;
}
