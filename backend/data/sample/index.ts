/*
 * Puts the whole sample state together from the modules beside it. Schedules are made first, since
 * the calendar needs them along with the services; the other parts need at most `now`. Lists
 * become records keyed by id, and the result is copied deeply before it is handed out.
 */
import type { Data } from '../types';
import { alertsAround } from './alerts';
import { calendarAround } from './calendar';
import { chatsAround } from './chats';
import { filesAround, pictures } from './files';
import { insurances, patients } from './patients';
import { accounts, doctors } from './people';
import { colorSchemas, schedulesAround, services } from './places';
import { episodeFields, recordsAround } from './records';
import { reviewsAround } from './reviews';
import { extraFeatures, featuresOn, remoteConfig } from './switches';
import { templates } from './templates';
import { bookingAnswers, checkInsAround, rooms, vouchersAround } from './visitExtras';

/**
 * Each key makes one client: 'es' gives `10000_es` with `local-es`.
 */
const markets = ['ar', 'br', 'cl', 'cz', 'co', 'de', 'es', 'it', 'mx', 'pe', 'pl', 'pt', 'tr'];

/**
 * Of two records with the same id the later one silently replaces the earlier, so ids must be
 * unique within a list. Numbers become string keys, and whole numbers are walked in ascending
 * order, not in that of the list.
 */
const byId = <T extends { id: number | string }>(records: T[]): Record<string, T> =>
  Object.fromEntries(records.map((record) => [record.id, record]));

/** The practice as it is on the day of `now`. */
export function sampleData(now: string, clockOffset = 0): Data {
  const schedules = schedulesAround(now);
  // Made once and taken apart below, so that visits, blocks and holidays come from the same run
  // and agree with each other.
  const calendar = calendarAround(now, schedules, services);
  const records = recordsAround(now);
  // Doctors, patients, accounts and other lists live as constants in their modules and are put in
  // here by reference; only the copy at the end separates them from what a caller changes. That
  // copy takes plain data alone: a function anywhere in here would make `structuredClone` throw.
  const data: Data = {
    clockOffset,
    lastId: 20_000,
    sso: {
      accessTokenSeconds: 3600,
      refreshTokenSeconds: 30 * 24 * 3600,
      clients: Object.fromEntries(markets.map((key) => [`10000_${key}`, `local-${key}`])),
      codes: {},
      userCodes: { 'demo-doctor': { email: 'doctor@example.com' } },
      accessTokens: {},
      refreshTokens: {},
    },
    accounts: Object.fromEntries(accounts.map((account) => [account.email, account])),
    doctors: byId(doctors),
    colorSchemas: byId(colorSchemas),
    schedules: byId(schedules),
    exceptions: {},
    services: byId(services),
    insurances: byId(insurances),
    patients: byId(patients),
    files: byId(filesAround(now)),
    pictures,
    appointments: byId(calendar.appointments),
    checkIns: byId(checkInsAround(now)),
    bookingAnswers,
    vouchers: byId(vouchersAround(now)),
    rooms: byId(rooms),
    episodes: byId(records.episodes),
    episodeFields,
    recordings: records.recordings,
    blocks: byId(calendar.blocks),
    holidays: byId(calendar.holidays),
    reminders: byId(calendar.reminders),
    templates: byId(templates),
    devices: {},
    feedback: [],
    uploads: [],
    uploadTokens: { 'demo-upload': { email: 'doctor@example.com' } },
    chats: chatsAround(now),
    chatTokens: {},
    isChatDown: false,
    alerts: byId(alertsAround(now)),
    unreadAlerts: 0,
    reviews: byId(reviewsAround(now)),
    referral: {
      isGranted: true,
      discountPrice: 50,
      currency: 'EUR',
      benefit: { value: -20, type: 'nextPeriodRateDiscount' },
      readsUntilLink: 2,
      links: {},
    },
    voicemailExclusions: [],
    features: Object.fromEntries(featuresOn.map((key) => [key, true])),
    extraFeatures: byId(extraFeatures),
    remoteConfig: { ...remoteConfig },
  };
  // A reset must not share records with the one before.
  return structuredClone(data);
}
