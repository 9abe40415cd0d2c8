import { useEffect, useEffectEvent } from 'react';
import { ActionSheetIOS } from 'react-native';

import type { ChoiceListProps } from './choiceListProps';

export function ChoiceList({ visible, onPress, ...list }: ChoiceListProps) {
  const show = useEffectEvent(() => ActionSheetIOS.showActionSheetWithOptions(list, onPress));

  useEffect(() => {
    if (visible) show();
  }, [visible]);

  return null;
}
