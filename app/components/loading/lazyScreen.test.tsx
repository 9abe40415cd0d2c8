/*
 * Checks how lazily loaded screens and parts recover when their first load fails. Fake timers
 * drive the waits, so each step has to be let through by `pass`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { Text } from 'react-native';

import { hideBootSplashAtom } from '@/core/bootSplashState';

import { lazyPart, lazyScreen } from './lazyScreen';

const Page = () => <Text>page</Text>;
/**
 * The first call rejects, later ones deliver the page.
 */
const loadAtSecondTry = () =>
  jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Page);
/**
 * The async variant also lets pending promises settle, inside `act` so that React applies the
 * updates.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  // A failed load is logged, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('a screen that could not be loaded shows behind no splash, and can be tried again', async () => {
  const Screen = lazyScreen(loadAtSecondTry());
  render(<Screen />);
  await pass(0);
  await pass(10);
  expect(getDefaultStore().get(hideBootSplashAtom)).toBe(true);
  fireEvent.press(screen.getByRole('button'));
  await pass(0);
  expect(screen.getByText('page')).toBeTruthy();
});

test('a part that could not be loaded comes by itself, and at once from then on', async () => {
  const load = loadAtSecondTry();
  const Part = lazyPart(load);
  const { unmount } = render(<Part />);
  await pass(0);
  expect(screen.toJSON()).toBeNull();
  // As long as the pause before `lazyPart` tries again.
  await pass(3000);
  expect(screen.getByText('page')).toBeTruthy();

  unmount();
  render(<Part />);
  expect(screen.getByText('page')).toBeTruthy();
  // One failure and one success; the second mount reads the component already known.
  expect(load).toHaveBeenCalledTimes(2);
});
