import { openScreenWithPush } from '@/navigation';
import { openFromOutside, readParams } from '@/navigation/openFromOutside';
import { QV_WRAPPED_STORIES_SCREEN_KEY } from '@/navigation/screens/growth';
import { GLOBAL_MODAL_STACK, MOBILE_QUICK_ASSISTANCE_MODAL_KEY } from '@/navigation/screens/shell';

import { isOpenable } from './openableScreens';
import { parseUrlQuerystring } from './parseUrlQuerystring';
import { whenDeclared } from './whenDeclared';
import { whenSignedIn } from './whenSignedIn';

interface Link {
  url: string;
}

export interface LinkHandler {
  condition: (link: Link) => unknown;
  act: (link: Link) => unknown;
}

const mentions =
  (text: string) =>
  ({ url }: Link) =>
    url?.includes(text);

/**
 * A foreign address must not get into a screen that would show it or send something there.
 * "Note: …" is none.
 */
const isAddress = (value: string) =>
  /^\W*(javascript:|[a-z][a-z\d+.-]*(:|%3a)\S|(\/|%2f){2})/i.test(value);

/** People read some of the texts; one that isn't rightly encoded stays as it is. */
function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

const anyRoute: LinkHandler = {
  condition: mentions('/go-to-path'),
  act({ url }) {
    const { route = '', ...fields } = parseUrlQuerystring(url);
    if (!isOpenable(route)) return;
    const texts = Object.entries(fields)
      .map(([name, value]) => [name, decode(value)] as const)
      // A form's draft is a record, which a text would break.
      .filter(([name, value]) => name !== 'draft' && !isAddress(value));
    const open = () => openFromOutside(route, readParams(Object.fromEntries(texts)) as never);
    whenSignedIn(() => whenDeclared(route, open));
  },
};

/** The link's token alone lets photos be sent, so this needs no login. */
const handlePMSAssistant: LinkHandler = {
  condition: mentions('/uploadpicture'),
  act({ url }) {
    const { token, env } = parseUrlQuerystring(url);
    if (!token) return;
    openScreenWithPush(GLOBAL_MODAL_STACK, {
      screen: MOBILE_QUICK_ASSISTANCE_MODAL_KEY,
      params: { token, env },
    });
  },
};

const qvWrapped: LinkHandler = {
  condition: mentions('showWrapped'),
  act: () => whenSignedIn(() => openFromOutside(QV_WRAPPED_STORIES_SCREEN_KEY)),
};

const handleOpenDailyReport: LinkHandler = {
  condition: mentions('appointment-daily-report-doctor'),
  act: () =>
    whenSignedIn(async () => {
      const { navigateToDailyReport } = await import(
        '@/features/calendar/dailyReport/navigateToDailyReport'
      );
      navigateToDailyReport();
    }),
};

export const registry = [anyRoute, handlePMSAssistant, qvWrapped, handleOpenDailyReport];
