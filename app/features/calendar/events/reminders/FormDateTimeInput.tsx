/*
 * Ties a date and time input to the form field called `name`.
 */
import type { ComponentProps } from 'react';

import { DateTimeInput } from '@/components/inputs/dates/DateTimeInput';
import { parse } from '@/core/dates';
import { useField } from '@/design-system/forms/useField';

/**
 * The field supplies these two props, so callers can't set them.
 */
type FormDateTimeInputProps = Omit<ComponentProps<typeof DateTimeInput>, 'date' | 'onConfirm'> & {
  name: string;
};

export function FormDateTimeInput({ name, ...rest }: FormDateTimeInputProps) {
  const { value, setValue } = useField(name);
  return <DateTimeInput {...rest} date={parse(value)} onConfirm={setValue} />;
}
