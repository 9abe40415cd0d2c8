/*
 * Fades its whole content when disabled; it blocks no input, so the field inside must be disabled
 * separately.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface QvInputFieldContainerProps {
  disabled?: boolean;
  children?: ReactNode;
}

export function QvInputFieldContainer({ disabled = false, children }: QvInputFieldContainerProps) {
  return <View style={{ opacity: disabled ? 0.4 : 1 }}>{children}</View>;
}
