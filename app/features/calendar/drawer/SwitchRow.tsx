import { StyleSheet, View } from 'react-native';

import { QvText, Switch } from '@/design-system';

import { rowStyle } from './rowStyle';

interface SwitchRowProps {
  title: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  testID?: string;
}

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
