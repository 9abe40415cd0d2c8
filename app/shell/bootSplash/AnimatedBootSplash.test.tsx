/*
 * Drives the splash through the shared boot splash state, on fake timers.
 */
import { act, render, screen } from '@testing-library/react-native';

import { hideBootSplash, showBootSplash } from '@/core/bootSplashState';

import { AnimatedBootSplash } from './AnimatedBootSplash';

jest.useFakeTimers();
jest.mock('@/platform/bootSplash', () => ({ bootSplash: { hide: jest.fn() } }));

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const isShown = () => screen.queryByTestId('boot-splash') !== null;

test('the splash fades out, comes back, and ignores a call that comes while it fades', () => {
  render(<AnimatedBootSplash />);
  act(hideBootSplash);
  wait(10);
  wait(300);
  // At 310 ms the fade still runs; at 410 ms the splash is gone.
  expect(isShown()).toBe(true);
  wait(100);
  expect(isShown()).toBe(false);

  act(showBootSplash);
  expect(isShown()).toBe(true);

  act(hideBootSplash);
  wait(10);
  // Comes 10 ms after the hiding and doesn't undo it: the splash still ends hidden.
  act(showBootSplash);
  wait(400);
  expect(isShown()).toBe(false);
});
