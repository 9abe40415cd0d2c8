import type { TextInput } from 'react-native';

import { QvInputField, type QvInputFieldProps } from '../fields/QvInputField';
import { useSubmit } from './Form';
import { useField } from './useField';

interface FormInputFieldProps extends QvInputFieldProps {
  name: string;
  /** The last field of a form submits it from the keyboard. */
  last?: boolean;
}

export function FormInputField({
  name,
  last = false,
  returnKeyType,
  ref,
  ...rest
}: FormInputFieldProps) {
  const field = useField(name);
  const submit = useSubmit();

  function setInput(input: TextInput | null) {
    field.ref(input);
    if (typeof ref === 'function') return ref(input);
    if (ref) ref.current = input;
  }

  return (
    <QvInputField
      value={field.value}
      error={field.error}
      onChangeText={field.setValue}
      onBlur={field.setTouched}
      returnKeyType={last ? 'send' : returnKeyType}
      onSubmitEditing={last ? submit : undefined}
      {...rest}
      ref={setInput}
    />
  );
}
