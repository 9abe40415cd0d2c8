import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { palette } from '../palette';
import { QvInputField } from './QvInputField';

test('a field disabled while in use loses its focused look', () => {
  jest.useFakeTimers();
  const field = (disabled: boolean) => (
    <QvInputField testID="input" error="Wrong" disabled={disabled} />
  );
  const showsError = () => JSON.stringify(screen.toJSON()).includes(`Color":"${palette.redDark}`);
  const { rerender } = render(field(false));
  fireEvent(screen.getByTestId('input'), 'focus');
  expect(showsError()).toBe(false);

  rerender(field(true));
  // fireEvent leaves out inputs that can't be edited; the platform doesn't.
  act(() => screen.getByTestId('input').props.onBlur({}));
  expect(showsError()).toBe(true);
});
