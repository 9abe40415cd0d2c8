import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';
import {
  type FieldValues,
  FormProvider,
  type SubmitHandler,
  type UseFormReturn,
} from 'react-hook-form';

import { useLeaveQuestion } from '@/navigation/leaving';

/** What becomes of a form that is saved. */
export interface Saving<Values> {
  isSaving: boolean;
  /** Whether something typed would be lost with the screen. */
  isUnsaved: boolean;
  /** The same at this very moment, when what was typed may just have been discarded. */
  hasChanges: () => boolean;
  save: SubmitHandler<Values & FieldValues>;
  discard: () => void;
}

const FormContext = createContext({ submit: () => {}, isSaving: false });

/** Validates the enclosing form and, when it is valid, hands its values to its submit handler. */
export const useSubmit = () => useContext(FormContext).submit;

/** What the user changes then would not be saved. */
export const useIsSaving = () => useContext(FormContext).isSaving;

interface FormProps<Values extends FieldValues> {
  /** What `useForm` or `useSavedForm` returned. */
  form: UseFormReturn<Values> & { saving?: Saving<Values> };
  /** In place of a save at once. */
  onSubmit?: SubmitHandler<Values>;
  children?: ReactNode;
}

/** Binds the form fields below it by their names. */
export function Form<Values extends FieldValues>({ form, onSubmit, children }: FormProps<Values>) {
  const { saving, ...binding } = form;
  const handOver = onSubmit ?? saving?.save ?? (() => undefined);
  const submit = () => void form.handleSubmit(handOver)();
  // A sheet belongs to no screen: it stays open above whatever is opened.
  const isOnScreen = useContext(NavigationRouteContext) !== undefined;
  return (
    <FormProvider {...binding}>
      <FormContext value={{ submit, isSaving: saving?.isSaving ?? false }}>{children}</FormContext>
      {saving && isOnScreen && <LeaveQuestion {...saving} />}
    </FormProvider>
  );
}

function LeaveQuestion({ isUnsaved, hasChanges, discard }: Omit<Saving<never>, 'save'>) {
  useLeaveQuestion(isUnsaved, { hasChanges, discard });
  return null;
}
