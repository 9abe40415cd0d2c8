import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';

import { Form, type FormProps } from '@/design-system/forms/Form';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

import { FetchedView } from '../fetched/FetchedView';
import type { Fetched } from '../fetched/fetched';
import { KeyboardAwareScrollView } from '../list/KeyboardAwareScrollView';
import { Background } from '../views/Background';
import { FormColumn } from './FormColumn';
import { SaveLink } from './SaveLink';

interface PageProps {
  title?: string;
  subtitle?: string;
}

const Page = ({
  saveLink,
  children,
  ...titles
}: PageProps & { saveLink?: ReactNode; children: ReactNode }) => (
  <Background type="secondary">
    <QvScreenHeader
      {...titles}
      safeArea
      align="left"
      onGoBack={popScreen}
      ContentRight={saveLink}
    />
    {children}
  </Background>
);

interface FormPageProps<Values extends FieldValues> extends PageProps, FormProps<Values> {
  /** While there is nothing that could be saved. */
  isSaveDisabled?: boolean;
  /** A `SaveLink` of its own kind. */
  saveLink?: ReactNode;
  /** Stays below the fields. */
  footer?: ReactNode;
  testID?: string;
}

/** A form that fills its screen, with its save link in the header. */
export const FormPage = <Values extends FieldValues>({
  form,
  isSaveDisabled,
  saveLink = <SaveLink disabled={isSaveDisabled} />,
  footer,
  testID = 'form',
  children,
  ...titles
}: FormPageProps<Values>) => (
  <Form form={form}>
    <Page {...titles} saveLink={saveLink}>
      <KeyboardAwareScrollView testID={testID} keyboardShouldPersistTaps="handled">
        <FormColumn>{children}</FormColumn>
      </KeyboardAwareScrollView>
      {footer}
    </Page>
  </Form>
);

interface FetchedFormProps<Data> extends PageProps {
  fetched: Fetched<Data>;
  /** The `FormPage`. */
  children: (data: Data) => ReactNode;
}

/** The page of a form, which shows once what it begins with has come. */
export const FetchedForm = <Data,>({ fetched, children, ...titles }: FetchedFormProps<Data>) =>
  fetched.data === undefined ? (
    <Page {...titles}>
      <FetchedView fetched={fetched}>{() => null}</FetchedView>
    </Page>
  ) : (
    children(fetched.data)
  );
