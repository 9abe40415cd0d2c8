import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** In ms; each further try waits twice as long. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

export const pauseBefore = (tries: number) => Math.min(FIRST_PAUSE * 2 ** tries, LONGEST_PAUSE);

/** For what `useQuery` doesn't fetch, and so doesn't ask for again: tries until it has come, while it is on screen. */
export function useTryingAgain(hasFailed: boolean, tryAgain: () => Promise<unknown>) {
  const screen = useContext(NavigationContext);
  /** Behind another screen the pauses stay short, so that whoever comes back need not wait. */
  const tryOnce = useEffectEvent(async (tries: number) => {
    if (screen && !screen.isFocused()) return 0;
    await tryAgain();
    return tries + 1;
  });

  useEffect(() => {
    if (!hasFailed) return;
    let timer: ReturnType<typeof setTimeout> | undefined;

    function tryLater(tries: number) {
      timer = setTimeout(async () => {
        const next = await tryOnce(tries);
        if (timer) tryLater(next);
      }, pauseBefore(tries));
    }
    tryLater(0);
    return () => {
      clearTimeout(timer);
      timer = undefined;
    };
  }, [hasFailed]);
}
