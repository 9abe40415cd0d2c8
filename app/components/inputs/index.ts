export { FormRow } from './FormRow';
export { FormCheckboxField, FormHeaderButton, FormRadioField, FormTextField } from './formFields';
export { InputBorder } from './InputBorder';
export { InputButton, type InputButtonProps } from './InputButton';
export { InputLabel } from './InputLabel';
export { InputValue } from './InputValue';
export { RadioField } from './RadioField';
export { TextField, type TextFieldProps } from './TextField';
