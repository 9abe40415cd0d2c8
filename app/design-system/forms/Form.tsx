import { createContext, type ReactNode, useContext } from 'react';
import {
  type FieldValues,
  FormProvider,
  type Resolver,
  type SubmitHandler,
  set,
  type UseFormReturn,
} from 'react-hook-form';

const SubmitContext = createContext(() => {});

/** Validates the enclosing form and, when it is valid, hands its values to its submit handler. */
export const useSubmit = () => useContext(SubmitContext);

interface FormProps<Values extends FieldValues> {
  /** What `useForm` returned; with the mode "all" a field is checked as it changes and is left. */
  form: UseFormReturn<Values>;
  onSubmit: SubmitHandler<Values>;
  children?: ReactNode;
}

/** Binds the form fields below it by their names. */
export function Form<Values extends FieldValues>({ form, onSubmit, children }: FormProps<Values>) {
  return (
    <FormProvider {...form}>
      <SubmitContext value={() => void form.handleSubmit(onSubmit)()}>{children}</SubmitContext>
    </FormProvider>
  );
}

/** The form's `resolver` out of a function from the values to the messages by field name. */
export function validateWith<Values extends FieldValues>(
  validate: (values: Values) => Record<string, string | undefined>,
): Resolver<Values> {
  return (values) => {
    const errors = {};
    for (const [name, message] of Object.entries(validate(values))) {
      if (message) set(errors, name, { type: 'validate', message });
    }
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };
}
