import type { Account, Device, Doctor, SignOn } from './accounts';
import type { Alert } from './alerts';
import type { Block, Holiday, Reminder } from './calendar';
import type { Chat } from './chat';
import type { CheckIn, Insurance, Patient, PatientFile, Picture } from './patients';
import type { CustomField, Episode, Recording } from './records';
import type { Referral } from './referral';
import type { Review } from './reviews';
import type { ColorSchema, Exception, Schedule, Service } from './schedules';
import type { Template } from './templates';
import type { Appointment, BookingAnswer, Room, Voucher } from './visits';

export type * from './accounts';
export type * from './alerts';
export type * from './calendar';
export type * from './chat';
export type * from './patients';
export type * from './records';
export type * from './referral';
export type * from './reviews';
export type * from './schedules';
export type * from './templates';
export type * from './visits';

/**
 * Everything the services know. It is plain JSON with records by id, so that a merge patch on
 * `/_control/state` can change or remove a single one.
 */
export interface Data {
  /** Milliseconds by which the data's clock is ahead of the machine's. */
  clockOffset: number;
  lastId: number;
  sso: SignOn;
  /** By e-mail. */
  accounts: Record<string, Account>;
  doctors: Record<string, Doctor>;
  colorSchemas: Record<string, ColorSchema>;
  schedules: Record<string, Schedule>;
  exceptions: Record<string, Exception>;
  services: Record<string, Service>;
  insurances: Record<string, Insurance>;
  patients: Record<string, Patient>;
  files: Record<string, PatientFile>;
  /** Portraits by patient. */
  pictures: Record<string, Picture>;
  appointments: Record<string, Appointment>;
  checkIns: Record<string, CheckIn>;
  /** By appointment. */
  bookingAnswers: Record<string, BookingAnswer[]>;
  vouchers: Record<string, Voucher>;
  rooms: Record<string, Room>;
  episodes: Record<string, Episode>;
  /** Which fields a new episode has. */
  episodeFields: CustomField[];
  /** By episode. */
  recordings: Record<string, Recording>;
  blocks: Record<string, Block>;
  holidays: Record<string, Holiday>;
  reminders: Record<string, Reminder>;
  templates: Record<string, Template>;
  /** Push registrations by device token. */
  devices: Record<string, Device>;
  feedback: string[];
  /** Pictures that a quick-assistance link's token let in. */
  uploads: Upload[];
  uploadTokens: Record<string, { email: string }>;
  /** Conversations by patient. */
  chats: Record<string, Chat>;
  /** Who may enter the chat service, by token: the e-mail of an account. */
  chatTokens: Record<string, string>;
  /** The chat service can't be reached. */
  isChatDown: boolean;
  alerts: Record<string, Alert>;
  /** Unread ones that are too old for the list. */
  unreadAlerts: number;
  reviews: Record<string, Review>;
  referral: Referral;
  /** Callers who get no message from the voicemail. */
  voicemailExclusions: { phone: string; name: string }[];
  /** Feature toggles; one that isn't listed is off. */
  features: Record<string, boolean>;
  extraFeatures: Record<string, ExtraFeature>;
  /** What the remote configuration service holds; all values are texts. */
  remoteConfig: Record<string, string>;
}

export interface Upload {
  name: string;
  type: string;
  bytes: number;
}

export interface ExtraFeature {
  id: string;
  name: string;
  description: string;
  isActivated: boolean;
}
