import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { QvSpinner, QvSpinnerSizes } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLink } from '@/design-system/QvLink';
import { popScreen } from '@/navigation';

interface FormPageProps {
  title?: string | null;
  subtitle?: string;
  onGoBack?: () => void;
  /** Without it there is nothing to save yet. */
  onSave?: () => void;
  isSaveDisabled?: boolean;
  isSaving?: boolean;
  children: ReactNode;
  testID?: string;
}

/** A setting with its save link; what is being saved can't be changed meanwhile. */
export function FormPage({
  title,
  subtitle,
  onGoBack = popScreen,
  onSave,
  isSaveDisabled,
  isSaving = false,
  children,
  testID,
}: FormPageProps) {
  const saveLink = onSave && (
    <QvLink emphasis="medium" onPress={onSave} disabled={isSaveDisabled} testID="save">
      {loc.t('save_generic')}
    </QvLink>
  );
  return (
    <Background type="secondary">
      <QvScreenHeader
        safeArea
        align="left"
        title={title ?? ''}
        subtitle={subtitle}
        onGoBack={onGoBack}
        ContentRight={isSaving ? <QvSpinner full={false} size={QvSpinnerSizes.sm} /> : saveLink}
      />
      {onSave ? (
        <KeyboardAwareScrollView testID={testID} keyboardShouldPersistTaps="handled">
          <ResponsiveContainer>
            <View style={styles.fields} pointerEvents={isSaving ? 'none' : 'auto'}>
              {children}
            </View>
          </ResponsiveContainer>
        </KeyboardAwareScrollView>
      ) : (
        children
      )}
    </Background>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, paddingHorizontal: 24, paddingBottom: 48 } });
