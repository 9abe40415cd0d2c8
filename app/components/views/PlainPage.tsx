import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

interface PlainPageProps {
  icon?: ReactNode;
  message: string;
  buttonText: string;
  onPress: () => void;
  testID?: string;
}

/** A message in the middle of the screen and the one thing to do about it. */
export function PlainPage({ icon, message, buttonText, onPress, testID }: PlainPageProps) {
  return (
    <View style={styles.page} testID={testID}>
      {icon}
      <QvText style={styles.message}>{message}</QvText>
      <QvButton onPress={onPress}>{buttonText}</QvButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 24 },
  message: { textAlign: 'center' },
});
