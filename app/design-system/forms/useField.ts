import { useController } from 'react-hook-form';

import { useIsSaving } from './Form';
import { SET_ERROR } from './useForm';

/** A field of the enclosing form: what it holds, and the two marks that a control leaves on it. */
export function useField(name: string) {
  const { field, fieldState, formState } = useController({ name });
  const isLocked = useIsSaving();
  const { error, isTouched } = fieldState;
  const isTold = isTouched || formState.isSubmitted || error?.type === SET_ERROR;
  const setValue = (value: unknown) => {
    if (!isLocked) field.onChange(value);
  };
  return {
    value: field.value,
    /** Only once the user has left the field or tried to submit, unless `setErrors` tells it. */
    error: (isTold && error?.message) || undefined,
    setValue,
    setTouched: field.onBlur,
    /** A choice is complete at once: the value goes first, so that the second check sees it. */
    choose(value: unknown) {
      setValue(value);
      field.onBlur();
    },
    ref: field.ref,
  };
}
