import { createContext, type ReactNode, useContext } from 'react';
import {
  type FieldValues,
  FormProvider,
  type SubmitHandler,
  type UseFormReturn,
  useFormState,
} from 'react-hook-form';

import { useHalfFilled } from '@/navigation/halfFilled';

const SubmitContext = createContext(() => {});

/** Validates the enclosing form and, when it is valid, hands its values to its submit handler. */
export const useSubmit = () => useContext(SubmitContext);

interface FormProps<Values extends FieldValues> {
  /** What `useForm` returned. */
  form: UseFormReturn<Values>;
  onSubmit: SubmitHandler<Values>;
  children?: ReactNode;
}

/** Binds the form fields below it by their names. */
export function Form<Values extends FieldValues>({ form, onSubmit, children }: FormProps<Values>) {
  const { isDirty } = useFormState({ control: form.control });
  useHalfFilled(isDirty);
  return (
    <FormProvider {...form}>
      <SubmitContext value={() => void form.handleSubmit(onSubmit)()}>{children}</SubmitContext>
    </FormProvider>
  );
}
