import { parseJson } from '@/core/utils/parseJson';

/** Anything but an object counts as no data: a message is outside input. */
export function parseData(data: string): Record<string, unknown> | undefined {
  const parsed = parseJson(data);
  const isObject = typeof parsed === 'object' && parsed !== null && !Array.isArray(parsed);
  return isObject ? (parsed as Record<string, unknown>) : undefined;
}
