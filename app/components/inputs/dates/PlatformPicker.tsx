/*
 * Opens the system's date or time picker, as a card of the app's own on iOS and as a system dialog
 * on Android. Both ways pass the picked value through `getPickedDate` before `onConfirm`, so the
 * owner gets the same kind of result. Neither closes itself: the owner has to turn `isVisible`
 * off.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';

import { now } from '@/core/dates';
import { getCurrentCulture } from '@/core/localisation';
import { useOpenOnScreen } from '@/design-system/useOpenOnScreen';
import { isIOS } from '@/design-system/utilities';

import { PickerFrame } from './PickerFrame';
import { getPickedDate } from './pickedDates';
import type { PickerProps } from './pickerProps';

const MONDAY = 1;

/** The platform's own picker, opened and closed by `isVisible`. */
export function PlatformPicker({ isVisible, ...rest }: PickerProps) {
  const isOpen = useOpenOnScreen(isVisible, rest.onCancel);
  // Closing unmounts the picker, so the next opening starts from the current `date` and not from
  // an abandoned choice.
  if (!isOpen) return null;
  return isIOS ? <IosPicker {...rest} /> : <AndroidPicker {...rest} />;
}

type OpenPickerProps = Omit<PickerProps, 'isVisible'>;

function IosPicker({
  date = now(),
  mode,
  display,
  locale = getCurrentCulture(),
  onConfirm,
  minimumDate,
  maximumDate,
  ...frame
}: OpenPickerProps) {
  // Fixed at opening, as the default `now()` differs with each render. It supplies the part that
  // isn't picked: 21:05 stays when the day changes.
  const [start] = useState(date);
  const [picked, setPicked] = useState(date);
  const bounds = { minimumDate, maximumDate };

  return (
    <PickerFrame {...frame} onConfirm={() => onConfirm(getPickedDate(mode, start, picked, bounds))}>
      <DateTimePicker
        value={picked}
        mode={mode}
        display={display}
        locale={locale}
        themeVariant="light"
        {...bounds}
        onValueChange={(_, value) => setPicked(value)}
      />
    </PickerFrame>
  );
}

/** The dialog stands outside the app's views: mounting opens it, unmounting closes it. */
function AndroidPicker(props: OpenPickerProps) {
  // Reads the props at the moment of opening; later changes don't reach the open dialog.
  const open = useEffectEvent(() => {
    const { date = now(), mode, onConfirm, onCancel, minimumDate, maximumDate } = props;
    const bounds = { minimumDate, maximumDate };
    DateTimePickerAndroid.open({
      value: date,
      mode,
      is24Hour: true,
      firstDayOfWeek: MONDAY,
      ...bounds,
      // The dialog has its own buttons, so a value arriving here is already confirmed.
      onValueChange: (_, value) => onConfirm(getPickedDate(mode, date, value, bounds)),
      onDismiss: onCancel,
      onError: onCancel,
    });
    // The cleanup needs the mode that was opened, even if the prop has changed since.
    return mode;
  });

  useEffect(() => {
    const mode = open();
    // `void` drops the result of `dismiss`, as an effect's cleanup should return nothing.
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, []);

  return null;
}
