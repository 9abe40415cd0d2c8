/*
 * Gives the PIN screens a common look for title and description; both take plain strings and are
 * cut after four lines, which limits how far long translations push the pad down.
 */
import { StyleSheet } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

export function PinTitle({ children }: { children: string }) {
  return (
    <QvText type={textTypes.heading.h2SemiBold} numberOfLines={4}>
      {children}
    </QvText>
  );
}

export function PinDescription({ children }: { children: string }) {
  return (
    <QvText color="gray600" numberOfLines={4} style={styles.description}>
      {children}
    </QvText>
  );
}

const styles = StyleSheet.create({ description: { marginTop: 8 } });
