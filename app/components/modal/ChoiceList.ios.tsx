/*
 * Hands the choices to the system's own action sheet, so it renders nothing itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActionSheetIOS } from 'react-native';

import { useOpenOnScreen } from '@/design-system/useOpenOnScreen';

import type { ChoiceListProps } from './choiceListProps';

export function ChoiceList({ visible, onPress, ...list }: ChoiceListProps) {
  const isOpen = useOpenOnScreen(visible, () => {
    ActionSheetIOS.dismissActionSheet();
    onPress(list.cancelButtonIndex);
  });
  // An effect event sees the newest `list` and `onPress` without making the effect below run, and
  // show the sheet, again.
  const show = useEffectEvent(() => ActionSheetIOS.showActionSheetWithOptions(list, onPress));

  useEffect(() => {
    if (isOpen) show();
  }, [isOpen]);

  return null;
}
