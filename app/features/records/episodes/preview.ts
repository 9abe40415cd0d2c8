import { parseJson } from '@/core/utils/parseJson';
import { type CustomField, FIELD_TYPES } from '@/store/records/types';

import { isReadable } from '../reading/FieldReader';

/** More than a card can show; the rest would only cost time. */
const LONGEST_TEXT = 2500;

const ENCODED: readonly number[] = [FIELD_TYPES.DIAGNOSIS, FIELD_TYPES.CLINICAL_EXAMINATION];

/** As it is stored, with all its markup. */
function measure(value: unknown): number {
  if (typeof value === 'string') return value.length;
  if (!Array.isArray(value)) return 0;
  return value.reduce((sum, part) => sum + measure(part?.value), 0);
}

/** Without the tag that the cut has gone through. */
function cutHtml(html: string): string {
  if (html.length <= LONGEST_TEXT) return html;
  const start = html.slice(0, LONGEST_TEXT);
  const tag = start.lastIndexOf('<');
  return tag > start.lastIndexOf('>') ? start.slice(0, tag) : start;
}

function cutTexts(value: unknown): unknown {
  if (typeof value === 'string') return cutHtml(value);
  if (Array.isArray(value)) return value.map(cutTexts);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, cutTexts(part)]));
}

/** The first filled fields of an episode; the one that crosses the limit is the last. */
export function listPreviewFields(
  customFields: readonly CustomField[] | null | undefined,
  limit: number,
): CustomField[] {
  let length = 0;
  return (customFields ?? []).flatMap((field) => {
    const { type, value } = field;
    const isFilled = Array.isArray(value) || (typeof value === 'string' && value !== '');
    if (!isFilled || !isReadable(field) || length > limit) return [];
    length += measure(value);
    const decoded = ENCODED.includes(type) ? parseJson(value) : undefined;
    return { ...field, value: cutTexts(decoded ?? value) };
  });
}
