import { navigationRef } from '@/navigation';
import { isDeclared, type Navigator } from '@/navigation/moves';

/** Later the user is at something else. */
const PATIENCE = 10_000;

/** Acts once a navigator has the screen: some tabs come when the account's accesses are known. */
export function whenDeclared(screenId: string, act: () => void) {
  const isThere = () => isDeclared(navigationRef.getRootState() as Navigator, screenId);
  if (isThere()) return act();
  const stopWaiting = navigationRef.addListener('state', () => {
    if (!isThere()) return;
    stopWaiting();
    act();
  });
  setTimeout(stopWaiting, PATIENCE);
}
