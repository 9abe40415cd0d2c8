/*
 * Connects the date inputs to a form by field name. `useDateField` reads the stored value as a
 * date and passes a picked one to the field's `choose`; the three components spread the result
 * into their input. Props of the caller come last and therefore win.
 */
import type { ComponentProps } from 'react';

import { parse } from '@/core/dates';
import { useField } from '@/design-system/forms/useField';

import { DateInput } from './DateInput';
import { DateTimeInput } from './DateTimeInput';
import { TimeInput } from './TimeInput';

type Bound<Props> = Omit<Props, 'date' | 'onConfirm'> & { name: string };

/** A field that holds a date, also as a text. */
function useDateField(name: string) {
  const { value, error, choose } = useField(name);
  return {
    date: value ? parse(value) : undefined,
    onConfirm: choose as (date: Date) => void,
    hasError: Boolean(error),
    error,
  };
}

export function FormDateInput({ name, ...rest }: Bound<ComponentProps<typeof DateInput>>) {
  // `DateInput` takes the message under another name, so it is pulled out of the spread.
  const { error, ...field } = useDateField(name);
  return <DateInput {...field} errorText={error} {...rest} />;
}

export function FormTimeInput({ name, ...rest }: Bound<ComponentProps<typeof TimeInput>>) {
  // The message is dropped, as `TimeInput` sets an `error` of its own; `hasError` still goes
  // through.
  const { error: _, ...field } = useDateField(name);
  return <TimeInput {...field} {...rest} />;
}

export function FormDateTimeInput({ name, ...rest }: Bound<ComponentProps<typeof DateTimeInput>>) {
  const { error: _, ...field } = useDateField(name);
  return <DateTimeInput {...field} {...rest} />;
}
