/*
 * Lets a screen throw, then mends it and presses the error page's button to see it drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/core/logger', () => ({ logErrorFromException: jest.fn() }));

let isBroken = true;

function Screen() {
  if (isBroken) throw new Error('broken');
  return <Text>drawn</Text>;
}

test('a screen that fails to draw can be started again', async () => {
  // Keeps React's report of the expected error out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  const reload = await screen.findByRole('button');
  // Has to come before the press, which draws Screen again at once.
  isBroken = false;
  fireEvent.press(reload);
  expect(screen.getByText('drawn')).toBeTruthy();
});
