/*
 * Picks an input for a field by its type and binds it to the enclosing form under the field's id.
 * The small components below translate between what a control works with and what the form holds,
 * such as a date, a number or a text. Text inputs also report when they are left, so that the form
 * can show faults.
 */
import { useFormState } from 'react-hook-form';
import { View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { newDate, now, parse, startOfDay, toServerTime } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { RadioGroupField } from '@/design-system/choices/RadioGroupField';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { FormCheckboxField, FormSelectField } from '@/design-system/forms/choiceFields';
import { useField } from '@/design-system/forms/useField';
import { useTextField } from '@/design-system/forms/useTextField';
import { useWrite } from '@/design-system/forms/useValues';
import { QvSpacer } from '@/design-system/QvSpacer';
import { Roboto } from '@/design-system/ScaledText';

import type { DataField } from './fields';
import type { FormValues } from './formValues';
import type { Option } from './options';
import { useRecordOptions } from './useRecordOptions';

const MOST_CHARACTERS = 4000;
/**
 * Written to insuranceId when the patient is said to have no insurance.
 */
const NO_INSURANCE = -1;
/** Saves most people from turning back the years one by one. */
const USUAL_AGE = 20;

interface FieldInputProps {
  field: DataField;
  /** A text field has been left. */
  onLeave: () => void;
}

/** The control that edits a field in the enclosing form. */
export function FieldInput({ field, onLeave }: FieldInputProps) {
  // The field's id doubles as its name in the form, so values and errors are found under it.
  const props = { name: field.id, label: loc.t(field.label), testID: `edit-${field.id}` };
  switch (field.type) {
    case 'date':
      return <BirthInput {...props} />;
    case 'checkbox':
      return <FormCheckboxField {...props} />;
    case 'radio':
      return <RadioInput {...props} options={field.getOptions(getLocalCountry().culture)} />;
    case 'select':
      return (
        <SelectInput
          {...props}
          options={field.options.map(({ value, label }) => ({ value, label: loc.t(label) }))}
        />
      );
    case 'record':
      return <RecordInput {...props} source={field.source} />;
    // Only the writing types are left here, which lets field.type serve as a key of the table
    // below.
    default:
      return <WritingInput {...props} type={field.type} onLeave={onLeave} />;
  }
}

interface InputProps {
  name: string;
  label: string;
  testID: string;
}

/**
 * Extra props by type, spread into the input. A new writing type needs an entry here, even an
 * empty one like text.
 */
const writing = {
  text: {},
  textarea: { multiline: true, maxLength: MOST_CHARACTERS },
  phone: { keyboardType: 'phone-pad' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false },
} as const;

interface WritingInputProps extends InputProps {
  type: keyof typeof writing;
  onLeave: () => void;
}

/** Tells what is wrong with the stored text at once, not only after it has been touched. */
function WritingInput({ name, type, onLeave, ...rest }: WritingInputProps) {
  // onBlur is taken out of the field's props, because it has to run together with onLeave.
  const { onBlur, ...field } = useTextField({ name });
  const message = useFormState({ name }).errors[name]?.message;
  // Later props win, so the error and the joined onBlur must stay below the spreads.
  return (
    <QvInputField
      {...rest}
      {...writing[type]}
      {...field}
      error={message ? String(message) : undefined}
      onBlur={() => {
        // The form learns of the blur first, then the section gets its turn to show faults.
        onBlur();
        onLeave();
      }}
    />
  );
}

function BirthInput({ name, ...rest }: InputProps) {
  const { value, choose } = useField(name);
  // The picked moment is cut to the start of its day before it is converted, so the hour of
  // picking does not get into the birth date.
  return (
    <DateInput
      {...rest}
      date={value ? parse(value as string) : undefined}
      firstDate={newDate().subtract(USUAL_AGE, 'year').toDate()}
      maximumDate={now()}
      onConfirm={(date) => choose(toServerTime(startOfDay(date)))}
    />
  );
}

function RadioInput({ name, label, testID, options }: InputProps & { options: Option[] }) {
  const { value, choose } = useField(name);
  const write = useWrite<FormValues>();
  // Judged by the first option alone, so a list must not mix booleans with numbers.
  const isBoolean = typeof options[0]?.value === 'boolean';
  // The form may hold text, while the options hold booleans or numbers. With boolean options,
  // 'true' becomes true and all else false, an empty value included. With numbers, '2' becomes 2
  // and an empty text null, which leaves nothing chosen.
  const chosen = isBoolean ? String(value) === 'true' : value === '' ? null : Number(value);

  function change(next: Option['value']) {
    // Denying insurance also resets the chosen insurer, which would otherwise be saved along with
    // it. Choosing yes leaves insuranceId as it is.
    if (name === 'hasInsurance' && !next) write({ insuranceId: NO_INSURANCE });
    choose(next);
  }

  return (
    <View>
      <Roboto weight="semiBold">{label}</Roboto>
      <QvSpacer size={1} />
      <RadioGroupField<Option['value'] | null>
        testID={testID}
        aria-label={label}
        items={options.map((option) => ({ value: option.value, label: loc.t(option.label) }))}
        value={chosen}
        onChange={(next) => next !== null && change(next)}
      />
    </View>
  );
}

/**
 * Unlike an Option, its label is already the text to show and no longer a key to translate.
 */
interface Choice {
  value: Option['value'];
  label: string;
}

/**
 * Values are compared as text: the option 3 is known to the form as '3'.
 */
const SelectInput = (props: InputProps & { options: Choice[] }) => (
  <FormSelectField<Choice, string>
    {...props}
    valueExtractor={({ value }) => String(value)}
    labelExtractor={({ label }) => label}
  />
);

/**
 * Kept apart so that the hook runs for record fields only, and not conditionally inside the
 * switch.
 */
const RecordInput = ({ source, ...rest }: InputProps & { source: 'insurances' | 'provinces' }) => (
  <SelectInput {...rest} options={useRecordOptions(source)} />
);
