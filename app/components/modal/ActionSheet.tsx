/*
 * Turns options that carry their own actions into the plain titles ChoiceList takes, and a chosen
 * index back into an action. A parent calls `show` through the ref; `visible` lives here and goes
 * down to ChoiceList, whose answer comes back to `choose`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';

import { loc } from '@/core/localisation';
import { hideToast } from '@/core/toastChannel';

import { ChoiceList } from './ChoiceList';
import type { ChoiceListProps } from './choiceListProps';

export interface ActionSheetOption {
  title: string;
  action: (index: number) => void;
  destructive?: boolean;
}

export interface ActionSheetHandle {
  show: () => void;
}

interface ActionSheetProps
  extends Partial<Omit<ChoiceListProps, 'visible' | 'options' | 'onPress'>> {
  options: readonly ActionSheetOption[];
  ref?: Ref<ActionSheetHandle>;
}

/** A list of choices over the screen; the handle shows it. */
export function ActionSheet({ options, ref, ...rest }: ActionSheetProps) {
  const [visible, setVisible] = useState(false);
  // The cancel title goes last, so three options have indices 0 to 2 and cancel has 3. What stands
  // in `rest` wins over these values.
  const list = {
    options: [...options.map(({ title }) => title), loc.t('cancel')],
    cancelButtonIndex: options.length,
    destructiveButtonIndex: options.findIndex(({ destructive }) => destructive),
    ...rest,
  };

  function choose(index: number) {
    setVisible(false);
    if (index !== list.cancelButtonIndex) options[index]?.action(index);
  }

  function show() {
    // It would lie on the choices.
    hideToast();
    setVisible(true);
  }

  useImperativeHandle(ref, () => ({ show }));

  return <ChoiceList {...list} visible={visible} onPress={choose} />;
}
