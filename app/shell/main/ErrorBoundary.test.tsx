import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/core/logger', () => ({ logErrorFromException: jest.fn() }));

test('a screen that fails to draw can be started again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error('broken');
    return <Text>drawn</Text>;
  };
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  const reload = await screen.findByRole('button');
  isBroken = false;
  fireEvent.press(reload);
  expect(screen.getByText('drawn')).toBeTruthy();
});
