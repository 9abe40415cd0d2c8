import type { ReactNode } from 'react';
import { type FieldValues, useFormState } from 'react-hook-form';

import { FormPage } from '@/components/saving/FormPage';
import { SaveLink } from '@/components/saving/SaveLink';
import { loc } from '@/core/localisation';
import type { FormProps } from '@/design-system/forms/Form';

interface ReviewFormProps<Values extends FieldValues> extends Pick<FormProps<Values>, 'form'> {
  title: string;
  children: ReactNode;
}

/** The page of a form about a review. Its link is off only once a try has shown what is missing. */
export function ReviewForm<Values extends FieldValues>({ form, ...rest }: ReviewFormProps<Values>) {
  const { errors, isSubmitted } = useFormState({ control: form.control });
  const hasErrors = isSubmitted && Object.keys(errors).length > 0;
  return (
    <FormPage
      {...rest}
      form={form}
      saveLink={<SaveLink text={loc.t('send')} disabled={hasErrors} testID="send-button" />}
    />
  );
}
