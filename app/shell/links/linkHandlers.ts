/*
 * Decides which links the app answers and what each one opens. A handler's condition looks for a
 * text in the url and its act does the opening; handleDeeplink tries each handler in the registry,
 * so one link may set off several. A screen named by the link has to pass readOpening first.
 */
import { openScreenWithPush } from '@/navigation';
import { openFromOutside } from '@/navigation/openFromOutside';
import { QV_WRAPPED_STORIES_SCREEN_KEY } from '@/navigation/screens/growth';
import { GLOBAL_MODAL_STACK, MOBILE_QUICK_ASSISTANCE_MODAL_KEY } from '@/navigation/screens/shell';

import { readOpening } from './openableScreens';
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

/**
 * The text may stand anywhere in the url, even after a "#", so
 * "/go-to-path?route=calendarScreen#showWrapped" matches two handlers.
 */
const mentions =
  (text: string) =>
  ({ url }: Link) =>
    url?.includes(text);

/** A text that isn't rightly encoded stays as it is. */
function decode(value: string) {
  try {
    // Throws on a text such as "100%", which would otherwise keep the whole link from opening
    // anything.
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

const anyRoute: LinkHandler = {
  condition: mentions('/go-to-path'),
  act({ url }) {
    const { route = '', ...fields } = parseUrlQuerystring(url);
    const texts = Object.entries(fields).map(([name, value]) => [name, decode(value)]);
    const opening = readOpening(route, Object.fromEntries(texts));
    if (!opening) return;
    const open = () => openFromOutside(opening.route, opening.params as never);
    // Sign-in comes first, because whenDeclared gives up after ten seconds and a login may take
    // longer.
    whenSignedIn(() => whenDeclared(opening.route, open));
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
