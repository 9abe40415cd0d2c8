import { openScreenWithPush } from '@/navigation';
import {
  GLOBAL_MODAL_STACK,
  MOBILE_QUICK_ASSISTANCE_MODAL_KEY,
  QV_WRAPPED_STORIES_SCREEN_KEY,
} from '@/navigation/screenKeys';
import { openableScreens } from './openableScreens';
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

/** A foreign address must not get into a screen that would show it or send something there. */
const isAddress = (value: string) => /^\W*([a-z][a-z\d+.-]*(:|%3a)|(\/|%2f){2})/i.test(value);

const anyRoute: LinkHandler = {
  condition: mentions('/go-to-path'),
  act({ url }) {
    const { route = '', ...fields } = parseUrlQuerystring(url);
    if (!openableScreens.includes(route)) return;
    const params = Object.entries(fields).filter(([, value]) => !isAddress(value));
    const open = () => openScreenWithPush(route, Object.fromEntries(params));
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
  act: () => whenSignedIn(() => openScreenWithPush(QV_WRAPPED_STORIES_SCREEN_KEY)),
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
