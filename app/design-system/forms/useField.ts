import { useController } from 'react-hook-form';

/** A field of the enclosing form: what it holds, and the two marks that a control leaves on it. */
export function useField(name: string) {
  const { field, fieldState, formState } = useController({ name });
  const isTouched = fieldState.isTouched || formState.isSubmitted;
  return {
    value: field.value,
    /** Only once the user has left the field or tried to submit. */
    error: (isTouched && fieldState.error?.message) || undefined,
    setValue: field.onChange as (value: unknown) => void,
    setTouched: field.onBlur,
    /** A choice is complete at once: the value goes first, so that the second check sees it. */
    choose(value: unknown) {
      field.onChange(value);
      field.onBlur();
    },
    ref: field.ref,
  };
}
