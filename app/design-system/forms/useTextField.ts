import type { Ref } from 'react';
import type { TextInput } from 'react-native';

import { useSubmit } from './Form';
import { useField } from './useField';

interface TextFieldBinding {
  name: string;
  /** The last field of a form submits it from the keyboard. */
  last?: boolean;
  ref?: Ref<TextInput>;
}

/** What binds a text input to the enclosing form. */
export function useTextField({ name, last = false, ref }: TextFieldBinding) {
  const field = useField(name);
  const submit = useSubmit();
  return {
    value: field.value,
    error: field.error,
    onChangeText: field.setValue,
    onBlur: field.setTouched,
    ...(last && { returnKeyType: 'send' as const, onSubmitEditing: submit }),
    ref(input: TextInput | null) {
      field.ref(input);
      if (typeof ref === 'function') ref(input);
      else if (ref) ref.current = input;
    },
  };
}
