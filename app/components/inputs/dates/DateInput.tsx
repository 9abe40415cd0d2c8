/*
 * Turns `PickerField` into a date field by giving it the date picker, a calendar icon and the
 * formatted date, or no text without a date. `errorText` shows just while `hasError` is set.
 */
import { DATE_FORMAT, format } from '@/core/dates';
import { loc } from '@/core/localisation';

import { PickerField, type PickerFieldProps } from './PickerField';
import { DatePickerModal } from './pickerModals';

interface DateInputProps extends PickerFieldProps {
  errorText?: string;
}

export const DateInput = ({
  label = loc.t('day_period'),
  errorText = loc.t('se_ha_producido_un_error'),
  ...rest
}: DateInputProps) => (
  <PickerField
    {...rest}
    label={label}
    Picker={DatePickerModal}
    text={rest.date ? format(rest.date, DATE_FORMAT) : ''}
    error={errorText}
    icon="action-calendar"
  />
);
