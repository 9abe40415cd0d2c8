import type { ReactNode } from 'react';
import { type FieldValues, type UseFormReturn, useFormState } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useReadableWidth } from '@/components/layout/useReadableWidth';
import { loc } from '@/core/localisation';
import { Form, useSubmit } from '@/design-system/forms/Form';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
import { popScreen } from '@/navigation';
import { useLeaveQuestion } from '@/navigation/leaving';

interface ReviewFormProps<Values extends FieldValues> {
  title: string;
  form: UseFormReturn<Values>;
  isSending: boolean;
  onSubmit: (values: Values) => void;
  children: ReactNode;
}

/** The page of a form about a review. */
export function ReviewForm<Values extends FieldValues>({
  title,
  form,
  isSending,
  onSubmit,
  children,
}: ReviewFormProps<Values>) {
  const maxWidth = useReadableWidth();
  const { isDirty } = useFormState({ control: form.control });
  useLeaveQuestion(isDirty && !isSending);
  return (
    <Form form={form} onSubmit={onSubmit}>
      <View style={styles.page}>
        <QvScreenHeader
          align="left"
          onGoBack={popScreen}
          title={title}
          ContentRight={<SendLink isSending={isSending} />}
        />
        <QvDivider />
        <KeyboardAvoidingView>
          <ScrollView
            contentContainerStyle={[styles.content, { maxWidth }]}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        </KeyboardAvoidingView>
      </View>
    </Form>
  );
}

/** Off only once a try has shown what is missing. */
function SendLink({ isSending }: { isSending: boolean }) {
  const { errors, isSubmitted } = useFormState();
  const hasErrors = isSubmitted && Object.keys(errors).length > 0;
  const submit = useSubmit();
  return (
    <QvLink
      emphasis="medium"
      disabled={isSending || hasErrors}
      onPress={submit}
      testID="send-button"
    >
      {loc.t('send')}
    </QvLink>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  content: { width: '100%', marginHorizontal: 'auto', padding: 20 },
});
