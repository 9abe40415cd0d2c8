/*
 * Gives `PlatformPicker` the defaults for picking a date or a time, so that callers need to pass
 * little more than the two callbacks. `rest` is spread last, so a caller can replace any default
 * except the visibility, which is taken out before.
 */
import { loc } from '@/core/localisation';

import { PlatformPicker } from './PlatformPicker';
import type { PickerProps } from './pickerProps';

export type PickerModalProps = Partial<PickerProps> & Pick<PickerProps, 'onConfirm' | 'onCancel'>;

export function DatePickerModal({ isVisible = false, ...rest }: PickerModalProps) {
  return (
    <PlatformPicker
      isVisible={isVisible}
      mode="date"
      display="inline"
      cancelText={loc.t('cancel')}
      confirmText={loc.t('confirm')}
      {...rest}
    />
  );
}

export function TimePickerModal({ isVisible = false, ...rest }: PickerModalProps) {
  return (
    <PlatformPicker
      isVisible={isVisible}
      mode="time"
      display="spinner"
      // iPhones take the 24-hour clock from the locale.
      locale="en_GB"
      cancelText={loc.t('cancel')}
      confirmText={loc.t('confirm')}
      {...rest}
    />
  );
}
