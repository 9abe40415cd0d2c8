import { View } from 'react-native';

import { BASE_PIXEL } from './spacing';

interface QvSpacerProps {
  /** In steps of 4 px; a numeric text counts like the number. */
  size?: number | string;
  isHorizontal?: boolean;
}

export function QvSpacer({ size = 1, isHorizontal = false }: QvSpacerProps) {
  const length = (Number(size) || 0) * BASE_PIXEL;
  return <View style={isHorizontal ? { width: length } : { height: length }} />;
}
