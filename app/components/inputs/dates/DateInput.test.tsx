/*
 * Drives `DateTimeInput` through its date picker, once cancelled and once confirmed. The owner
 * here doesn't pass the new date back, so the field must go on showing the old one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DateTimeInput } from './DateTimeInput';

const date = new Date(2026, 11, 24, 21, 5);
const onConfirm = jest.fn();
/**
 * Found by a prop that `IosPicker` sets; undefined once the picker is closed.
 */
const platformPicker = () => screen.UNSAFE_queryAllByProps({ themeVariant: 'light' })[0];

test('the field shows what its owner passes; only a confirmed picker tells another date', () => {
  render(<DateTimeInput date={date} onConfirm={onConfirm} testID="row" />);
  expect(screen.getByText('21:05')).toBeTruthy();

  for (const answer of ['picker-cancel', 'picker-confirm']) {
    fireEvent.press(screen.getByText('24/12/2026'));
    act(() => platformPicker()?.props.onValueChange({}, new Date(2027, 0, 2, 10)));
    fireEvent.press(screen.getByTestId(answer));
    expect(platformPicker()).toBeUndefined();
  }
  // The 10:00 in the picked value is dropped and 21:05 stays.
  expect(onConfirm.mock.calls).toEqual([[new Date(2027, 0, 2, 21, 5)]]);
  expect(screen.getByText('24/12/2026')).toBeTruthy();
});
