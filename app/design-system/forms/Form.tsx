import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import {
  type FieldValues,
  FormProvider,
  type SubmitHandler,
  type UseFormReturn,
  useFormState,
} from 'react-hook-form';

import { useLeaveQuestion } from '@/navigation/leaving';

import { noteChangedSheetForm } from './sheetForms';

/** What becomes of a form that is saved. */
export interface Saving<Values> {
  isSaving: boolean;
  /** Whether something typed would be lost with the screen. */
  isUnsaved: boolean;
  /** The same at this very moment, when what was typed may just have been discarded. */
  hasChanges: () => boolean;
  save: SubmitHandler<Values & FieldValues>;
  discard: () => void;
  /** Takes what the form chooses by itself for its beginning. */
  propose: (values: Partial<Values>) => void;
}

const FormContext = createContext({
  submit: () => {},
  isSaving: false,
  propose: (_values: object) => {},
});

/** Validates the enclosing form and, when it is valid, hands its values to its submit handler. */
export const useSubmit = () => useContext(FormContext).submit;

/** What the user changes then would not be saved. */
export const useIsSaving = () => useContext(FormContext).isSaving;

/** For the view around the fields: neither a finger nor the keyboard reaches what is being saved. */
export const lockFields = (isSaving: boolean) =>
  ({ pointerEvents: isSaving ? 'none' : 'auto', inert: isSaving }) as const;

/** For what the form chooses by itself: it may be closed with that. */
export const usePropose = () => useContext(FormContext).propose;

export interface FormProps<Values extends FieldValues> {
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
  const context = {
    submit: () => void form.handleSubmit(handOver)(),
    isSaving: saving?.isSaving ?? false,
    propose: saving?.propose ?? (() => undefined),
  };
  // A sheet belongs to no screen: with changes it stays open above whatever is opened.
  const isOnScreen = useContext(NavigationRouteContext) !== undefined;
  return (
    <FormProvider {...binding}>
      <FormContext value={context}>{children}</FormContext>
      {saving && isOnScreen && <LeaveQuestion {...saving} />}
      {!isOnScreen && <SheetForm />}
    </FormProvider>
  );
}

function LeaveQuestion({
  isUnsaved,
  hasChanges,
  discard,
}: Pick<Saving<never>, 'isUnsaved' | 'hasChanges' | 'discard'>) {
  useLeaveQuestion(isUnsaved, { hasChanges, discard });
  return null;
}

function SheetForm() {
  const { isDirty } = useFormState();
  useEffect(() => (isDirty ? noteChangedSheetForm() : undefined), [isDirty]);
  return null;
}
