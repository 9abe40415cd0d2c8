import { useFormState } from 'react-hook-form';

import {
  QvCheckboxField,
  type QvCheckboxFieldProps,
} from '@/design-system/choices/QvCheckboxField';
import { useSubmit } from '@/design-system/forms/Form';
import { useField } from '@/design-system/forms/useField';
import { useTextField } from '@/design-system/forms/useTextField';
import { QvLink, type QvLinkProps } from '@/design-system/QvLink';

import { MultiSelect, type MultiSelectProps } from './select/MultiSelect';
import { Select, type SelectProps } from './select/Select';
import type { DefaultField } from './select/selectRecords';
import { TextField, type TextFieldProps } from './TextField';

interface FormTextFieldProps extends TextFieldProps {
  name: string;
  /** The last field of a form submits it from the keyboard. */
  last?: boolean;
  /** From the last submission; shown while the field has no error of its own. */
  submissionError?: string;
}

export function FormTextField({ name, last, submissionError, ref, ...rest }: FormTextFieldProps) {
  const { ref: setInput, error, ...field } = useTextField({ name, last, ref });
  return <TextField {...field} error={error || submissionError} {...rest} ref={setInput} />;
}

/** Unlike the kit's, it leaves the field untouched. */
export function FormCheckboxField({ name, ...rest }: QvCheckboxFieldProps & { name: string }) {
  const { value, setValue } = useField(name);
  return <QvCheckboxField isChecked={Boolean(value)} onChange={setValue} {...rest} />;
}

/** The form holds the value of the chosen record, not the record. */
export function FormSelect<Item extends object, Field extends keyof Item = DefaultField<Item>>({
  name,
  ...rest
}: SelectProps<Item, Field> & { name: string }) {
  const { value, setValue } = useField(name);
  return <Select<Item, Field> value={value} onChange={setValue} {...rest} />;
}

export function FormMultiSelect({
  name,
  ...rest
}: Omit<MultiSelectProps, 'onSave'> &
  Partial<Pick<MultiSelectProps, 'onSave'>> & { name: string }) {
  const { value, setValue } = useField(name);
  return <MultiSelect value={value} onSave={setValue} {...rest} />;
}

/** Submits the enclosing form from a screen's header. */
export function FormHeaderButton({ name: _, ...rest }: QvLinkProps & { name?: string }) {
  const { isValid } = useFormState();
  const submit = useSubmit();
  return <QvLink emphasis="medium" disabled={!isValid} onPress={submit} {...rest} />;
}
