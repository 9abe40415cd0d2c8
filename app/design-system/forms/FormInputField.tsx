import { QvInputField, type QvInputFieldProps } from '../fields/QvInputField';
import { useTextField } from './useTextField';

interface FormInputFieldProps extends QvInputFieldProps {
  name: string;
  /** The last field of a form submits it from the keyboard. */
  last?: boolean;
}

export function FormInputField({ name, last, returnKeyType, ref, ...rest }: FormInputFieldProps) {
  const { ref: setInput, ...field } = useTextField({ name, last, ref });
  return <QvInputField returnKeyType={returnKeyType} {...field} {...rest} ref={setInput} />;
}
