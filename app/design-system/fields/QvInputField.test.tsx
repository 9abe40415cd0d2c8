/*
 * Renders `QvInputField` to check how a caller's padding reaches the input and how the field looks
 * once it is disabled while focused.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { palette } from '../palette';
import { QvInputField } from './QvInputField';

// The general 16 has to arrive at the sides and the bottom, while the more specific 24 wins at the
// top.
test("a caller's padding counts on every side, also below a label", () => {
  render(<QvInputField testID="input" label="Reply" style={{ padding: 16, paddingTop: 24 }} />);
  const style = StyleSheet.flatten(screen.getByTestId('input').props.style);
  expect(style).toMatchObject({ paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 });
});

test('a field disabled while in use loses its focused look', () => {
  jest.useFakeTimers();
  const field = (disabled: boolean) => (
    <QvInputField testID="input" error="Wrong" disabled={disabled} />
  );
  // Looks for the error red in any property ending in `Color`, whichever element carries it. Focus
  // hides that red, so its return shows that the field no longer counts as focused.
  const showsError = () => JSON.stringify(screen.toJSON()).includes(`Color":"${palette.redDark}`);
  const { rerender } = render(field(false));
  fireEvent(screen.getByTestId('input'), 'focus');
  expect(showsError()).toBe(false);

  rerender(field(true));
  // fireEvent leaves out inputs that can't be edited; the platform doesn't.
  act(() => screen.getByTestId('input').props.onBlur({}));
  expect(showsError()).toBe(true);
});
