import { StyleSheet, View, type ViewProps } from 'react-native';

import { theme } from '../theme';

export interface BackgroundProps extends ViewProps {
  type?: 'primary' | 'secondary';
}

/** What a screen stands on: grey, or white when secondary. */
export function Background({ type = 'primary', style, ...rest }: BackgroundProps) {
  return <View {...rest} style={[styles.fill, type === 'secondary' && styles.white, style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: theme.colors.gray100 },
  white: { backgroundColor: theme.colors.white },
});
