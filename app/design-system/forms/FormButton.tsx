import { useFormState } from 'react-hook-form';

import { QvButton, type QvButtonProps } from '../QvButton';
import { useSubmit } from './Form';

/** Submits the enclosing form; blocked while that has an error. */
export function FormButton({ disabled = false, ...rest }: QvButtonProps) {
  const { isValid } = useFormState();
  const submit = useSubmit();
  return <QvButton variant="primary" onPress={submit} {...rest} disabled={disabled || !isValid} />;
}
