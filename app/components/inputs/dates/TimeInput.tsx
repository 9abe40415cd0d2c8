import { format, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';

import { PickerField, type PickerFieldProps } from './PickerField';
import { TimePickerModal } from './pickerModals';

export const TimeInput = ({ label = loc.t('new_time_period'), ...rest }: PickerFieldProps) => (
  <PickerField
    {...rest}
    label={label}
    Picker={TimePickerModal}
    text={rest.date ? format(rest.date, HOUR_24_MINUTE_FORMAT) : ''}
    // Without words, but as high as the error of the date beside it.
    error=" "
    icon="action-clock"
  />
);
