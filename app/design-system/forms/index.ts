export {
  FormCheckboxField,
  FormRadioGroupField,
  FormSelectField,
  FormSwitchField,
} from './choiceFields';
export { Form, useSubmit, validateWith } from './Form';
export { FormButton } from './FormButton';
export { FormInputField } from './FormInputField';
export { useField } from './useField';
export { useTextField } from './useTextField';
