import {
  type DefaultValues,
  type FieldValues,
  type Path,
  type Resolver,
  set,
  type UseFormReturn,
  useForm as useLibraryForm,
} from 'react-hook-form';

import { useOnChange } from '@/core/effects';

interface FormOptions<Values extends FieldValues> {
  /** What the form begins with. */
  defaultValues?: DefaultValues<Values>;
  /** An answer that the form follows: a newer one replaces all that the user hasn't changed. */
  values?: Values;
  /** The messages by field name; "patient.name" for an inner one. */
  validate?: (values: Values) => Record<string, string | undefined>;
}

const whatStays = { keepDirtyValues: true, keepTouched: true, keepIsSubmitted: true };

/** For `Form`. A field is checked as it changes and is left, all of them at a submission. */
export function useForm<Values extends FieldValues>({
  defaultValues,
  values,
  validate,
}: FormOptions<Values> = {}) {
  const form = useLibraryForm<Values>({
    mode: 'all',
    defaultValues: (values as DefaultValues<Values>) ?? defaultValues,
    resolver: validate && validateWith(validate),
  });
  useOnChange(JSON.stringify(values), () => {
    if (values) form.reset(values, whatStays);
  });
  return form;
}

function validateWith<Values extends FieldValues>(
  validate: NonNullable<FormOptions<Values>['validate']>,
): Resolver<Values> {
  return (values) => {
    const errors = {};
    for (const [name, message] of Object.entries(validate(values))) {
      if (message) set(errors, name, { type: 'validate', message });
    }
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };
}

/** The kind of an error that no check of the form has found. */
export const SET_ERROR = 'server';

/** What is missing, or what the server has refused; each message goes when its field changes. */
export function setErrors<Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  messages: Partial<Record<Path<Values>, string>>,
) {
  for (const [name, message] of Object.entries(messages)) {
    setError(name as Path<Values>, { type: SET_ERROR, message: message as string });
  }
}
