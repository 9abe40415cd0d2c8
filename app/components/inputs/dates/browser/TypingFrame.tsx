/*
 * Puts a text field above whatever cells a picker passes as children, within the shared
 * `PickerFrame`. The field, the confirm button and the Enter key all work on the one `answer` that
 * the picker's hook supplies, so typed and pressed values can't drift apart.
 */
import { type ReactNode, type RefObject, useState } from 'react';
import type { TextInput, View } from 'react-native';

import { QvInputField, type QvInputFieldProps } from '@/design-system/fields/QvInputField';

import { PickerFrame } from '../PickerFrame';
import type { PickerProps } from '../pickerProps';
import { focusCell, placeBesideFocus } from './pageFocus';

interface TypingFrameProps
  extends Pick<PickerProps, 'cancelText' | 'confirmText' | 'onCancel'>,
    Pick<QvInputFieldProps, 'label' | 'placeholder' | 'testID'> {
  /** What is marked, as it can also be typed. */
  answer: {
    text: string;
    type: (text: string) => void;
    canConfirm: boolean;
    /**
     * Must check `canConfirm` itself: submitting the field calls it directly, even with a text
     * that can't be read.
     */
    confirm: () => void;
  };
  input: RefObject<TextInput | null>;
  /** Has the focus as the picker opens. */
  firstCell: RefObject<View | null>;
  children: ReactNode;
}

/** Cells to choose from, below a field for who would rather type. */
export function TypingFrame({
  answer,
  input,
  firstCell,
  label,
  placeholder,
  testID,
  children,
  ...frame
}: TypingFrameProps) {
  // Passed as a function, so it runs once, in the first render, while the opening control still
  // has the focus. Measured later, the place would follow a cell of the picker itself.
  const [place] = useState(placeBesideFocus);
  return (
    <PickerFrame
      {...frame}
      place={place}
      canConfirm={answer.canConfirm}
      onConfirm={answer.confirm}
      onShow={() => focusCell(firstCell)}
    >
      <QvInputField
        ref={input}
        testID={testID}
        label={label}
        placeholder={placeholder}
        keyboardType="numeric"
        autoComplete="off"
        value={answer.text}
        onChangeText={answer.type}
        onSubmitEditing={answer.confirm}
      />
      {children}
    </PickerFrame>
  );
}
