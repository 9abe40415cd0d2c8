import { StyleSheet, View, type ViewProps } from 'react-native';

import { theme } from '../theme';

export function Content({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.block, style]} />;
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, backgroundColor: theme.colors.white },
});
