import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

interface Screen {
  key: string;
  name: string;
}

/** Those that hold what nobody has saved yet; a screen stands here once for each of its forms. */
const halfFilled = new Set<{ screen: Screen }>();

/** While true, what comes from outside doesn't close this screen without a question. */
export function useHalfFilled(isHalfFilled: boolean) {
  const screen = useContext(NavigationRouteContext);
  useEffect(() => {
    // A sheet belongs to no screen: it stays open above whatever is opened.
    if (!isHalfFilled || !screen) return;
    const form = { screen };
    halfFilled.add(form);
    return () => {
      halfFilled.delete(form);
    };
  }, [isHalfFilled, screen]);
}

/** For forms that hold their values themselves: anything but what they began with is unsaved. */
export function useHalfFilledBy(values: unknown) {
  const text = JSON.stringify(values);
  const [before] = useState(text);
  useHalfFilled(text !== before);
}

export const findHalfFilled = (test: (screen: Screen) => boolean) =>
  [...halfFilled].some(({ screen }) => test(screen));
