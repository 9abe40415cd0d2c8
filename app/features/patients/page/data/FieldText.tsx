/*
 * Turns a stored value into selectable text for reading. Most types are worded by a plain
 * function; a record field needs a list from a hook and so gets its own component. Whatever has no
 * wording becomes an empty text.
 */
import { getDateFormat } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { Roboto } from '@/design-system/ScaledText';

import type { DataField } from './fields';
import { useRecordOptions } from './useRecordOptions';

interface FieldTextProps {
  field: DataField;
  value: unknown;
}

/** What the record holds in a field, in words. */
export function FieldText({ field, value }: FieldTextProps) {
  if (field.type === 'record') return <RecordName source={field.source} value={value} />;
  return <Value>{describeValue(field, value)}</Value>;
}

const Value = ({ children }: { children: string }) => (
  <Roboto size="sm" color="gray600" selectable>
    {children}
  </Roboto>
);

function RecordName({ source, value }: { source: 'insurances' | 'provinces'; value: unknown }) {
  const options = useRecordOptions(source);
  // Compared strictly, so a number does not match the same number as text. Blank until the list
  // holds the value.
  return <Value>{options.find((option) => option.value === value)?.label ?? ''}</Value>;
}

/** Of a record, only its own list knows the name. */
export function describeValue(field: DataField, value: unknown): string {
  if (field.type === 'record') return '';
  // Stands before the check for empty values, so a missing checkbox value reads as no and not as
  // blank.
  if (field.type === 'checkbox') return loc.t(value ? 'si' : 'no');
  if (value === null || value === undefined || value === '') return '';
  if (field.type === 'date') return getDateFormat(String(value));
  if (field.type !== 'radio' && field.type !== 'select') return String(value);
  // Where the field has hasNothing, 0 means no choice; elsewhere 0 is looked up like other values.
  if (field.type === 'select' && field.hasNothing && value === 0) return '';
  const options =
    field.type === 'select' ? field.options : field.getOptions(getLocalCountry().culture);
  // A form holds it as text.
  const option = options.find((candidate) => String(candidate.value) === String(value));
  // A value that no option knows stays blank, so its raw number is not shown.
  return option ? loc.t(option.label) : '';
}
