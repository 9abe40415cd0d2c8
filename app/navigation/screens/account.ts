/*
 * Names the screens for settings, alerts, reviews, payments and help, and ties each name to the
 * parameters it is opened with. `ScreenParams` takes this map in, and `Opening` reads from it
 * whether a caller may leave the parameters out.
 */
import type { NoParams } from '../params';

/**
 * These stay without a `string` annotation: the map below needs their literal types as its
 * property names.
 */
export const SCREEN_KEY_SETTINGS = 'settingsScreen_list';
export const SCREEN_KEY_ALERTS = 'alertsScreen_list';
export const SCREEN_KEY_NOTIFICATIONS_CENTER = 'SCREEN_KEY_NOTIFICATIONS_CENTER';
export const SCREEN_KEY_OPINIONS = 'SCREEN_KEY_OPINIONS';
export const SCREEN_KEY_OPINION_REPLY = 'SCREEN_KEY_OPINION_REPLY';
export const SCREEN_KEY_OPINION_REPORT = 'SCREEN_KEY_OPINION_REPORT';
export const SCREEN_KEY_PAYMENTS = 'SCREEN_KEY_PAYMENTS';
export const SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY = 'SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY';
export const SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW = 'SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW';
export const SCREEN_KEY_FEEDBACK = 'feedback';
export const LIVE_AGENT_SCREEN_KEY = 'liveAgent';
export const SCREEN_KEY_VOICEMAIL = 'VOICEMAIL';

/** A review as its card shows it. */
interface ReviewOnCard {
  /**
   * This and `doctorId` are required, so neither review screen can be opened without parameters.
   */
  opinionId: number;
  authorName?: string;
  authorComment?: string;
  /** As the card words it. */
  opinionDate?: string;
  opinionRating?: number;
  /** Of whom it is, as the marketplace knows them. */
  doctorId: string;
  /** Of a clinic's review. */
  facilityId?: string;
}

export interface AccountScreens {
  [SCREEN_KEY_SETTINGS]: NoParams;
  [SCREEN_KEY_ALERTS]: NoParams;
  [SCREEN_KEY_NOTIFICATIONS_CENTER]: NoParams;
  [SCREEN_KEY_OPINIONS]: NoParams;
  /**
   * Replying and reporting take the same shape, so a card can hand the same object to either.
   */
  [SCREEN_KEY_OPINION_REPLY]: ReviewOnCard;
  [SCREEN_KEY_OPINION_REPORT]: ReviewOnCard;
  [SCREEN_KEY_PAYMENTS]: NoParams;
  [SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY]: NoParams;
  [SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW]: NoParams;
  [SCREEN_KEY_FEEDBACK]: NoParams;
  [LIVE_AGENT_SCREEN_KEY]: NoParams;
  [SCREEN_KEY_VOICEMAIL]: NoParams;
}
