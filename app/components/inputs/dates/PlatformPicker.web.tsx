import { CalendarPicker } from './browser/CalendarPicker';
import { ClockPicker } from './browser/ClockPicker';
import type { PickerProps } from './pickerProps';

/** Browsers' own pickers differ too much and can't be opened by another control. */
export function PlatformPicker({ isVisible, ...rest }: PickerProps) {
  if (!isVisible) return null;
  return rest.mode === 'time' ? <ClockPicker {...rest} /> : <CalendarPicker {...rest} />;
}
