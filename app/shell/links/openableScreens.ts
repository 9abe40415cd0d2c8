import { newDate, TIMEZONE_SAFE_ISO_FORMAT } from '@/core/dates';
import { readId } from '@/navigation/openFromOutside';
import type { ScreenKey, ScreenParams } from '@/navigation/screens';

/** What a link's text means to a screen; nothing where the screen can't use it. */
type Check<Value> = (text: string) => Value | undefined;

type Checks<Params> = { [Name in keyof Params]?: Check<Params[Name]> };

/** A foreign address must not get into a screen that would send it somewhere. "Note: …" is none. */
const readText: Check<string> = (text) =>
  /^\W*(javascript:|[a-z][a-z\d+.-]*:\S|\/\/)/i.test(text) ? undefined : text;
const readYes: Check<boolean> = (text) => text === 'true' || undefined;
const readTime: Check<string> = (text) =>
  newDate(text, TIMEZONE_SAFE_ISO_FORMAT, undefined, true).isValid() ? text : undefined;
const readFolder: Check<'Main' | 'Archived'> = (text) =>
  text === 'Main' || text === 'Archived' ? text : undefined;

/**
 * What a link may open, and with what. Anyone can write one, so this list holds no navigator (that would
 * lead around the app lock), no screen of the lock and none that shows a web page; and of a screen's
 * parameters only those that a text can stand for.
 */
const openableScreens: { [Key in ScreenKey]?: Checks<ScreenParams[Key]> } = {
  calendarScreen: {},
  patientsScreen_list: { importModalVisible: readYes },
  conversationList: {},
  alertsScreen_list: {},
  settingsScreen_list: {},
  patientsScreen_detail: { patientId: readId, eventId: readId },
  patientsScreen_create: {},
  appointmentScreen_detail: { appointmentId: readId },
  appointmentFormScreen: {
    appointmentId: readId,
    dateTime: readTime,
    scheduleId: readId,
    patientId: readId,
  },
  schedulesScreen: {},
  VOICEMAIL: {},
  conversationScreen: { patientId: readId, conversationListCategory: readFolder },
  messageTemplateScreen: { id: readText, title: readText, text: readText },
  episodeDetail: { patientId: readId, episodeId: readId, appointmentId: readId },
  feedback: {},
  OnBoarding: {},
  PatientCheckInReport: { checkinId: readId },
  referralProgramScreen: {},
  replyTimeScreen: {},
  scheduleAddressDetailsScreen: { scheduleId: readId },
  SCREEN_KEY_NOTIFICATIONS_CENTER: {},
  SCREEN_KEY_OPINIONS: {},
  SCREEN_KEY_PAYMENTS: {},
  CHAT_CONSULTATION_CHANNEL: { scheduleId: readId },
  PHONE_CONSULTATION_CHANNEL: { scheduleId: readId },
  VIDEO_CONSULTATION_CHANNEL: { scheduleId: readId },
};

/** The screen that a link names, with those of its fields that the screen can use. */
export function readOpening(route: string, fields: Record<string, string>) {
  if (!Object.hasOwn(openableScreens, route)) return undefined;
  const checks: Record<string, Check<unknown> | undefined> = {
    ...openableScreens[route as ScreenKey],
  };
  const params = Object.entries(fields)
    .map(([name, text]) => [name, Object.hasOwn(checks, name) ? checks[name]?.(text) : undefined])
    .filter(([, value]) => value !== undefined);
  return { route: route as ScreenKey, params: Object.fromEntries(params) };
}
