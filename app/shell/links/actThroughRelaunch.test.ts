/*
 * Plays an expired session on a faked navigation state: a link opens its screen, the launch screen
 * comes up under another key, and the user is signed in again. setupDeeplinks, actThroughRelaunch
 * and whenSignedIn are not mocked here, so their listeners do the work.
 */
import { navigationRef } from '@/navigation';
import { openFromOutside } from '@/navigation/openFromOutside';

import { setupDeeplinks } from './dynamicLinks';

const mockPhone: { link?: (url: string) => void } = {};
let mockRoutes: { key: string; name: string; state?: object }[];

jest.mock('@/platform/links', () => ({
  onLink(listener: (url: string) => void) {
    mockPhone.link = listener;
  },
}));
jest.mock('./whenDeclared', () => ({ whenDeclared: (_: string, act: () => void) => act() }));
jest.mock('@/navigation/openFromOutside', () => ({
  openFromOutside: jest.fn(),
  readParams: () => ({}),
}));
jest.mock('@/navigation', () => ({
  navigationRef: {
    isReady: () => true,
    getRootState: () => ({ routes: mockRoutes }),
  },
}));

const listeners = new Set<() => void>();
Object.assign(navigationRef, {
  addListener(_event: string, listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
});

function show(route: (typeof mockRoutes)[number]) {
  mockRoutes = [route];
  // Goes through a copy, since listeners remove themselves and add others while they run; a Set
  // would visit those added within the same pass.
  for (const listener of [...listeners]) listener();
}

const signedIn = (key: string) => ({
  key,
  name: 'LoggedIn',
  state: { routes: [{ name: 'Main', state: {} }] },
});

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a link whose screen an expired session has closed opens it again after the PIN', async () => {
  show(signedIn('before'));
  setupDeeplinks();
  mockPhone.link?.('https://app.example.com/go-to-path?route=calendarScreen');
  await settle();
  expect(openFromOutside).toHaveBeenCalledTimes(1);

  // The key differs from 'before', so this counts as a relaunch and the link waits for the
  // sign-in.
  show({ key: 'anew', name: 'launchScreen' });
  show(signedIn('after'));
  // A further change of state must not open the screen a third time: the listener that waited has
  // removed itself.
  show(signedIn('after'));
  await settle();
  expect(openFromOutside).toHaveBeenCalledTimes(2);
});
