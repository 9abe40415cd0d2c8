/*
 * Shows text fields, buttons that look like fields, and inputs for a digit code. The text fields
 * go through a wrapper that keeps what is typed, while the field-like buttons have fixed values. A
 * filled code is shown in a toast.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { emitToast as toast } from '@/core/toastChannel';
import { InputFieldButton } from '@/design-system/fields/InputFieldButton';
import { OneTimeCodeInput } from '@/design-system/fields/OneTimeCodeInput';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

import { Sample } from '../Sample';

/**
 * Taking value out of the props matters: left in the rest, which is spread last, it would pin the
 * field to its first text and typing would have no effect.
 */
function Field({ value: start = '', ...rest }: ComponentProps<typeof QvInputField>) {
  // The given value counts at mount only; without one the field starts empty but is still
  // controlled.
  const [value, setValue] = useState(start);
  // An onChangeText among the props would replace setValue and freeze the text, so the samples
  // pass none.
  return <QvInputField value={value} onChangeText={setValue} {...rest} />;
}

/**
 * The comment text stands in braces because a plain JSX attribute would show \n as two characters.
 * Both code inputs turn autoFocus off, so that they don't pull the focus when the section opens.
 */
export function Fields() {
  return (
    <>
      <Sample title="Text fields">
        <Field label="First name" testID="first-name" />
        <Field label="First name" value="Amelia" />
        <Field label="E-mail" error="This field is required" />
        <Field label="E-mail" value="amelia@" error="This is no e-mail address" />
        <Field label="Disabled" value="Fixed" disabled error="The error stays readable" />
        <Field placeholder="Without a label" right={<QvIcon name={QvIcons.ActionSearch} />} />
        <Field label="Comments" numberOfLines={3} value={'Two lines\nof text'} />
        <Field label="A label that is so long that it can't stand on one line of the field" />
      </Sample>
      <Sample title="Field-like buttons">
        <InputFieldButton label="Date" />
        <InputFieldButton
          label="Date"
          value="24/12/2026"
          renderRight={<QvIcon name={QvIcons.ActionCalendar} />}
        />
        <InputFieldButton
          label="Date"
          value="24/12/2026"
          isFocused
          renderLeft={<QvIcon name={QvIcons.ActionCalendar} />}
        />
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <InputFieldButton label="From" value="09:00" error="Too early" />
          <InputFieldButton label="To" disabled />
        </View>
        <InputFieldButton value="Without a label" />
      </Sample>
      <Sample title="Digit code">
        <OneTimeCodeInput
          testID="code"
          accessibilityLabel="Code from the message"
          autoFocus={false}
          onFilled={(code) => toast({ message: `The code is ${code}` })}
        />
        <OneTimeCodeInput
          accessibilityLabel="Disabled code"
          codeLength={6}
          autoFocus={false}
          disabled
          onFilled={() => {}}
        />
      </Sample>
    </>
  );
}
