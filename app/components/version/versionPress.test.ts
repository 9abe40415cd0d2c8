/*
 * Drives handleVersionPress through runs of presses on fake timers. A plain object stands in for
 * the ref and a local variable for the parent's state.
 */
import { onToast } from '@/core/toastChannel';

import { handleVersionPress } from './versionPress';

jest.useFakeTimers();

test('ten presses flip the developer options, unless a pause comes between', () => {
  const messages: unknown[] = [];
  const stop = onToast(({ message }) => messages.push(message));
  let isShown = false;
  const versionPressCountRef = { current: 0 };
  const press = (times: number) => {
    for (let count = 0; count < times; count++) {
      handleVersionPress({
        versionPressCountRef,
        showDeveloperOptions: isShown,
        setShowDeveloperOptions: (shown) => {
          isShown = shown;
        },
      });
      // 1900 ms is just short of the 2000 ms pause, so the run goes on.
      jest.advanceTimersByTime(1900);
    }
  };

  press(9);
  // Completes the 2000 ms: the first nine presses are forgotten, and the next nine don't reach
  // ten.
  jest.advanceTimersByTime(100);
  press(9);
  expect(isShown).toBe(false);
  press(1);
  expect(isShown).toBe(true);
  press(10);
  expect(isShown).toBe(false);
  expect(messages).toEqual(['Showing developer options', 'Hiding developer options']);
  stop();
});
