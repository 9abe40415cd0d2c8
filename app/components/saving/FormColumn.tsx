import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { lockFields, useIsSaving } from '@/design-system/forms/Form';

/** The fields of a form in a column that stays readable. While they are being saved, nobody changes them. */
export const FormColumn = (props: { testID?: string; children: ReactNode }) => (
  <View {...props} {...lockFields(useIsSaving())} style={styles.column} />
);

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, marginHorizontal: 'auto', padding: 16, gap: 16 },
});
