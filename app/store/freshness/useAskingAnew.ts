import type { DocumentNode, OperationVariables } from '@apollo/client';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { followChanges, getLastChange } from './changes';
import { isMissing } from './missing';
import { isReference } from './policies';
import { isLagging, LAG } from './subjects';

/**
 * Asks anew for an answer as soon as it is on screen and may be old: after a change of what it is about, and
 * on each return to its screen, unless it seldom changes and is there.
 */
export function useAskingAnew(
  document: DocumentNode,
  variables: OperationVariables | undefined,
  ask: () => unknown,
  hasFailed = false,
) {
  // What lies over the screens, as a sheet does, is always shown.
  const screen = useContext(NavigationContext);
  // Whoever comes back to what is gone has to learn it; a page that is about to close has not.
  const askAgain = useEffectEvent((isReturn: boolean) =>
    !isReturn && isMissing(document, variables) ? undefined : ask(),
  );
  const canStay = useEffectEvent(() => isReference(document) && !hasFailed);

  useEffect(() => {
    let known = getLastChange(document);
    let wasLeft = false;

    function askIfOld() {
      if (screen && !screen.isFocused()) return undefined;
      const last = getLastChange(document);
      const isReturn = wasLeft;
      const isOld = last !== known || (isReturn && !canStay());
      known = last;
      wasLeft = false;
      return isOld ? askAgain(isReturn) : undefined;
    }

    async function follow(isOwnChange: boolean) {
      if (isOwnChange && isLagging(document) && getLastChange(document) !== known) {
        await new Promise((resolve) => setTimeout(resolve, LAG));
        // What was asked for meanwhile may be too early.
        known = -1;
      }
      await askIfOld();
    }

    const stops = [
      followChanges(follow),
      screen?.addListener('focus', () => void askIfOld()),
      screen?.addListener('blur', () => {
        wasLeft = true;
      }),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [document, screen]);
}
