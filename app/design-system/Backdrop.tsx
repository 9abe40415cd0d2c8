import { View, type ViewProps } from 'react-native';

interface BackdropProps extends ViewProps {
  onPress?: () => void;
}

/**
 * Behind what stands over the screen; a press on it closes that. No Pressable: a browser would give
 * it the focus, and Enter would close what has just opened.
 */
export function Backdrop({ onPress, ...rest }: BackdropProps) {
  return (
    <View
      accessible={false}
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      {...rest}
    />
  );
}
