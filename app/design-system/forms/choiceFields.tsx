/*
 * Connects the choice controls to the enclosing form by field name. Each wrapper takes value and
 * setters from `useField` and passes them to its control. Checkbox, switch and radio group use
 * `choose`, which sets the value and marks the field as touched in one go; the select does these
 * two separately.
 */
import { QvCheckboxField, type QvCheckboxFieldProps } from '../choices/QvCheckboxField';
import { RadioGroupField, type RadioGroupFieldProps } from '../choices/RadioGroupField';
import { SwitchField, type SwitchFieldProps } from '../choices/SwitchField';
import { SelectField, type SelectFieldProps } from '../select/SelectField';
import { useField } from './useField';

/**
 * The props of a control plus `name`; those listed in `Optional` may be left out because the form
 * supplies them.
 */
type Bound<Props, Optional extends keyof Props = never> = Omit<Props, Optional> &
  Partial<Pick<Props, Optional>> & { name: string };

export function FormCheckboxField({ name, ...rest }: Bound<QvCheckboxFieldProps>) {
  const { value, choose, error } = useField(name);
  return <QvCheckboxField isChecked={Boolean(value)} onChange={choose} error={error} {...rest} />;
}

/**
 * Takes no error from the form, so a message for this field shows only if the caller displays it.
 */
export function FormSwitchField({ name, ...rest }: Bound<SwitchFieldProps>) {
  const { value, choose } = useField(name);
  return <SwitchField value={Boolean(value)} onValueChange={choose} {...rest} />;
}

export function FormRadioGroupField<Value>({
  name,
  ...rest
}: Bound<RadioGroupFieldProps<Value>, 'onChange'>) {
  const { value, choose } = useField(name);
  // Without a value the group would keep a choice of its own, also when the form is reset.
  return <RadioGroupField value={value ?? null} onChange={choose} {...rest} />;
}

/** Touched at every closing of its list, with a choice or without one. */
export function FormSelectField<Option, Value>({
  name,
  onGoBack,
  ...rest
}: Bound<SelectFieldProps<Option, Value>, 'onChange'>) {
  const { value, setValue, setTouched, error } = useField(name);
  // Passed after the other props, so that the caller's `onGoBack` can't replace it; it is called
  // from here instead, once the field is marked.
  function close() {
    setTouched();
    onGoBack?.();
  }
  return <SelectField value={value} onChange={setValue} error={error} {...rest} onGoBack={close} />;
}
