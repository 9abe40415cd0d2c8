import { View, type ViewProps } from 'react-native';

/** Keeps the rows of a form apart. */
export function FormRow({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[{ marginBottom: 16 }, style]} />;
}
