import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface FormColumnProps {
  /** What would be typed then isn't saved. */
  isSaving: boolean;
  testID?: string;
  children: ReactNode;
}

/** The fields of a form in a column that stays readable. */
export const FormColumn = ({ isSaving, ...rest }: FormColumnProps) => (
  <View {...rest} pointerEvents={isSaving ? 'none' : 'auto'} style={styles.column} />
);

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, marginHorizontal: 'auto', padding: 16, gap: 16 },
});
