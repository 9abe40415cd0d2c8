import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { Background } from '@/components/views/Background';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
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
  return (
    <Background type="secondary">
      <QvScreenHeader
        safeArea
        align="left"
        title={title ?? ''}
        subtitle={subtitle}
        onGoBack={onGoBack}
        ContentRight={
          onSave && (
            <HeaderSaveLink
              isSaving={isSaving}
              onPress={onSave}
              disabled={isSaveDisabled}
              testID="save"
            />
          )
        }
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
