/*
 * Drives the host as the app does, through `emitToast`, and checks which toast is on screen as
 * faked time goes by. Each test starts with a freshly rendered host.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { emitToast } from '@/core/toastChannel';

import { ToastHost } from './ToastHost';

beforeEach(() => {
  // Faked before rendering, so that no timer of the host runs on real time.
  jest.useFakeTimers();
  render(<ToastHost />);
});

afterEach(() => jest.useRealTimers());

const show = (record: Parameters<typeof emitToast>[0]) => act(() => emitToast(record));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// At 5800 ms the first toast's 3000 are long over, yet the second has 100 left, which shows that
// the timer began anew despite the equal id. The last 500 ms cover those 100 and the fade of 250.
test('the newest toast takes the place of the one on screen and stays its full time', () => {
  const onClose = jest.fn();
  show({ message: 'first', id: 'same', onClose });
  wait(2900);
  show({ message: 'second', id: 'same' });
  wait(2900);
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
  wait(500);
  expect(screen.queryByText('second')).toBeNull();
});

test('a minor toast leaves the one on screen alone', () => {
  show({ message: 'not saved' });
  show({ message: 'not up to date', isMinor: true });
  expect(screen.getByText('not saved')).toBeTruthy();
  expect(screen.queryByText('not up to date')).toBeNull();
});

// With `onPress` given, the press reports the id and the card stays. Without `onAction`, the
// action button closes the card, and `onClose` follows once the fade has ended.
test('a toast without end closes when it is pressed, unless it has its own action', () => {
  const onPress = jest.fn();
  show({ message: 'own', id: 'a', duration: 0, onPress });
  wait(60_000);
  fireEvent.press(screen.getByTestId('toast-root'));
  wait(500);
  expect(onPress).toHaveBeenCalledWith('a');
  expect(screen.getByText('own')).toBeTruthy();

  const onClose = jest.fn();
  show({ message: 'plain', duration: 0, actionText: 'Close', onClose });
  fireEvent.press(screen.getByTestId('toast-action-button'));
  wait(500);
  expect(screen.queryByText('plain')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});
