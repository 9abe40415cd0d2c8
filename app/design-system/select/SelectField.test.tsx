/*
 * Drives the select field as a user would, by pressing the field and then things in its list, and
 * watches the two callbacks. One test covers the list with confirmation, the other the list
 * without.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SelectField } from './SelectField';

const options = [
  { id: 1, name: 'One' },
  { id: 2, name: 'Two' },
  { id: 3, name: 'Three' },
];

/**
 * Props given by a test come last and win over the defaults; ids may be numbers or strings, so
 * that a mismatch can be tried.
 */
function select(props: { value?: number | string; shouldConfirm?: boolean }) {
  return (
    <SelectField
      testID="field"
      options={options}
      onChange={onChange}
      onGoBack={onGoBack}
      valueExtractor={({ id }): number | string => id}
      labelExtractor={({ name }) => name}
      {...props}
    />
  );
}

const onChange = jest.fn();
const onGoBack = jest.fn();
const open = () => fireEvent.press(screen.getByTestId('field'));
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

beforeEach(() => {
  // Timers started by the components run only when a test advances them.
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('each opening starts from the current value', () => {
  const { rerender } = render(select({ value: 1, shouldConfirm: true }));
  open();
  press('3');
  press('header-close-button');
  // The press on '3' only marked it, and closing drops the mark.
  expect(onChange).not.toHaveBeenCalled();
  expect(onGoBack).toHaveBeenCalledTimes(1);

  rerender(select({ value: 2, shouldConfirm: true }));
  open();
  // The button names the option now marked: 'Two' from the new value, not the 'Three' left over
  // from the first opening.
  expect(screen.getByTestId('submit-modal-button')).toHaveAccessibleName('Two');
  // A press on the option already marked takes it without the button.
  press('2');
  expect(onChange).toHaveBeenCalledWith(2);
});

test('without confirmation a press takes the option, then closes', () => {
  // The text '3' does not match the number 3, so the field shows no choice.
  render(select({ value: '3' }));
  expect(screen.queryByText('Three')).toBeNull();
  open();
  press('3');
  // Call numbers start at 1, so the 0 makes this fail if onGoBack was never called.
  expect(onChange.mock.invocationCallOrder[0]).toBeLessThan(
    onGoBack.mock.invocationCallOrder[0] ?? 0,
  );
  expect(screen.queryByTestId('1')).toBeNull();
});
