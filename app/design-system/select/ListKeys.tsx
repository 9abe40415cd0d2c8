import { View } from 'react-native';

import type { ListKeysProps } from './listKeysProps';

/** Around a list and its header; phones have no keys to walk through them with. */
export function ListKeys({ children }: ListKeysProps) {
  return <View style={{ flex: 1 }}>{children}</View>;
}
