import { type FieldValues, type Path, useFormContext, useWatch } from 'react-hook-form';

/** Writes into the enclosing form without a check: that comes when a field is left or at a submission. */
export function useWrite<Values extends FieldValues>() {
  const { setValue } = useFormContext<Values>();
  return function write(changes: Partial<Values>) {
    for (const [name, value] of Object.entries(changes)) {
      setValue(name as Path<Values>, value, { shouldDirty: true });
    }
  };
}

/** All values of the enclosing form, for fields that depend on each other. */
export function useValues<Values extends FieldValues>() {
  const { control } = useFormContext<Values>();
  return { values: useWatch({ control }) as Values, write: useWrite<Values>() };
}
