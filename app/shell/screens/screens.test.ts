import type { ScreenKey } from '@/navigation/screens';

import { loggedInStack } from './loggedInStack';
import { modalStack } from './modalStack';
import { rootStack } from './rootStack';
import { tabStack } from './tabStack';
import { tabs } from './tabs';

// Its grid of hours needs a phone.
jest.mock('@/features/calendar/CalendarScreen', () => ({}));

/** Those that small stacks of a few screens declare themselves. */
type InnerScreen =
  | 'launchScreen'
  | 'loginScreen'
  | 'ACTIVATION_MODAL_SCREEN_KEY'
  | 'setPin'
  | 'confirmPin'
  | 'ENABLE_BIOMETRIC_SCREEN_KEY'
  | 'confirmCurrentPin'
  | 'setNewPin'
  | 'confirmNewPin'
  | 'messagesSettings'
  | 'messagesTemplateScreen'
  | 'messagesAutomatic'
  | 'messagesProfile';

test('each screen has one place', () => {
  const tables = [rootStack, modalStack, loggedInStack, tabStack, tabs];
  // Doesn't compile while a screen is in no table.
  const all: Record<Exclude<ScreenKey, InnerScreen>, unknown> = {
    ...rootStack,
    ...modalStack,
    ...loggedInStack,
    ...tabStack,
    ...tabs,
  };
  expect(tables.flatMap((table) => Object.keys(table)).sort()).toEqual(Object.keys(all).sort());
});
