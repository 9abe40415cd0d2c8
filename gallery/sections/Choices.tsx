/*
 * Shows checkboxes, radios and switches, bare and as labelled fields. Most samples are fixed
 * pictures of a state: their props are constants and their change handlers, where given, do
 * nothing. The switch fields in OwnedSwitch are the exception, as each keeps its own value.
 */
import { useState } from 'react';

import { QvCheckbox } from '@/design-system/choices/QvCheckbox';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { Radio } from '@/design-system/choices/Radio';
import { RadioGroupField } from '@/design-system/choices/RadioGroupField';
import { Switch } from '@/design-system/choices/Switch';
import { SwitchField } from '@/design-system/choices/SwitchField';

import { Sample } from '../Sample';

/**
 * The error belongs to the last option alone. The second radio group takes slice(0, 2), which
 * leaves that option out, and shows an error for the whole group instead.
 */
const places = [
  { value: 'clinic', label: 'At the clinic' },
  { value: 'online', label: 'Online' },
  { value: 'home', label: 'At home', error: 'Not in this region' },
];

/**
 * Gives each switch field a state of its own, so that flipping one leaves the others as they are.
 */
function OwnedSwitch(props: { label: string; isLoading?: boolean; isDisabled?: boolean }) {
  const [value, setValue] = useState(true);
  // The value and its setter come after the spread, so props can't replace them.
  return <SwitchField {...props} value={value} onValueChange={setValue} />;
}

/**
 * The last switch gets neither a value nor a handler, so nothing in this section ever turns it on.
 */
export function Choices() {
  return (
    <>
      <Sample title="Boxes and circles" isRow>
        <QvCheckbox />
        <QvCheckbox isChecked />
        <QvCheckbox isChecked isPartiallyChecked />
        <QvCheckbox hasError />
        <QvCheckbox isChecked color="turquoise" />
        <QvCheckbox isChecked color="red" />
        <QvCheckbox color="red" />
        <QvCheckbox isChecked disabled />
        <Radio />
        <Radio isChecked />
        <Radio hasError />
        <Radio isChecked disabled />
      </Sample>
      <Sample title="Checkbox fields">
        <QvCheckboxField label="Notify the patient" testID="notify" />
        <QvCheckboxField
          label="A longer consent text, which takes two lines on a phone, with the box before it"
          hasLeadingIcon
          isChecked
        />
        <QvCheckboxField label="Terms" hasLeadingIcon error="Please accept the terms" />
        <QvCheckboxField label="Disabled" isChecked disabled />
      </Sample>
      <Sample title="Radio groups">
        <RadioGroupField items={places} onChange={() => {}} testID="places" />
        <RadioGroupField
          items={places.slice(0, 2)}
          value="online"
          onChange={() => {}}
          hasLeadingRadio
          error="Choose another place"
        />
      </Sample>
      <Sample title="Switches">
        <OwnedSwitch label="Online booking" />
        <OwnedSwitch label="Loading" isLoading />
        <OwnedSwitch label="Disabled" isDisabled />
        <Switch testID="stubborn-switch" accessibilityLabel="Owner keeps it off" />
      </Sample>
    </>
  );
}
