/*
 * Follows one avatar through three states: no photo, a photo on its way, and a photo that failed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';

import { PhotoAvatar } from './PhotoAvatar';

const isWaiting = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;

test('the short name stands in for a photo that is missing or fails to load', () => {
  const { rerender } = render(<PhotoAvatar text="AB" />);
  expect(screen.getByText('AB')).toBeTruthy();
  expect(isWaiting()).toBe(false);

  // The state of the first render lives on, and its loading flag is still set; the spinner appears
  // because there is now a source.
  rerender(<PhotoAvatar text="AB" uri="http://127.0.0.1/photo.png" />);
  expect(screen.queryByText('AB')).toBeNull();
  expect(isWaiting()).toBe(true);

  fireEvent(screen.getByTestId('uikit-avatar-image'), 'error', {});
  expect(screen.getByText('AB')).toBeTruthy();
  expect(isWaiting()).toBe(false);
});
