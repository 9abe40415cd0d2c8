/*
 * Sets a title beside a switch, in the row style shared across the drawer.
 */
import { StyleSheet, View } from 'react-native';

import { Switch } from '@/design-system/choices/Switch';
import { QvText } from '@/design-system/QvText';

import { rowStyle } from './rowStyle';

interface SwitchRowProps {
  title: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  testID?: string;
}

/**
 * Apart from the title, the props go straight to Switch; the title also labels it for screen
 * readers.
 */
export function SwitchRow({ title, ...control }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <QvText numberOfLines={2} style={styles.title}>
        {title}
      </QvText>
      <Switch {...control} accessibilityLabel={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  title: { flex: 1 },
});
