import { type FieldValues, type Path, useFormContext, useWatch } from 'react-hook-form';

/** All values of the enclosing form, for fields that depend on each other. */
export function useValues<Values extends FieldValues>() {
  const { control, setValue } = useFormContext<Values>();
  const values = useWatch({ control }) as Values;

  /** Without a check: that comes when a field is left or the form is submitted. */
  function write(changes: Partial<Values>) {
    for (const [name, value] of Object.entries(changes)) {
      setValue(name as Path<Values>, value, { shouldDirty: true });
    }
  }
  return { values, write };
}
