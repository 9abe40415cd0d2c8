import { getCurrentScene, navigationRef } from '.';
import { findUnsaved } from './leaving';
import { listRoutes, type Navigator } from './moves';

const isOpen = (screen?: string) =>
  listRoutes(navigationRef.getRootState() as Navigator).some(({ key }) => key === screen);

/**
 * For what shows by itself after a while: it belongs to the screen that the user is on now, and waits for
 * their return where they have gone on. A form that they have begun to fill in meanwhile is left alone.
 */
export function whenOnScreen(delay: number, show: () => void) {
  const screen = getCurrentScene()?.key;
  const isThere = () => getCurrentScene()?.key === screen;

  setTimeout(() => {
    if (isThere()) {
      if (!findUnsaved(({ key }) => key === screen)) show();
      return;
    }
    const stopWaiting = navigationRef.addListener('state', () => {
      if (isThere()) whenOnScreen(delay, show);
      if (isThere() || !isOpen(screen)) stopWaiting();
    });
  }, delay);
}
