/*
 * Runs the hook under its provider and follows the rating flag from false to true and, after a
 * reset, back to false.
 */
import { act, renderHook } from '@testing-library/react-native';

import { resetSessionContextState, SessionProvider, useSessionReducer } from '.';

test('a slice follows its actions and starts anew after a logout', async () => {
  const { result } = await renderHook(() => useSessionReducer('rating'), {
    wrapper: SessionProvider,
  });
  // A function, because each render replaces `result.current`; a value read once would stay false.
  const isShown = () => result.current[1].shownAlreadyInThisSession;
  expect(isShown()).toBe(false);
  await act(() => result.current[0]('SET_SHOWN_IN_SESSION', true));
  expect(isShown()).toBe(true);
  await act(() => resetSessionContextState());
  expect(isShown()).toBe(false);
});
