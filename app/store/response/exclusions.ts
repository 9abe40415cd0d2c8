import { isNetworkError } from '@/core/logger';

// The user can do nothing about these: they run on their own in the background.
const TOAST_EXCLUDED_ERROR_URLS = [
  '/api/kelvora-wrapped',
  '/api/beat',
  '/api/v2/pushregister',
  '/api/alerts/unread/count',
  '/api/v2/chat/users/unread-counter',
  '/api/color-schemas',
  '/api/startGuide/steps',
  '/api/advanceappointment/hasadvanceableevents',
  // Refuses while there are too few replies.
  '/api/chat-doctor-stats',
  // The cards of a conversation say so themselves, and its connection is tried again.
  '/api/referrals/',
  '/api/chat/booking/messages-data',
  '/api/chat/users/current-user/session-token',
];
const TRACK_EXCLUDED_ERROR_URLS = [
  '/api/kelvora-wrapped',
  '/api/v2/pushregister',
  '/api/chat-doctor-stats',
];

/** The profile itself loads in the background; what lies below it, as its public link, was asked for. */
export const shouldShowToast = (address = '') =>
  !address.endsWith('/api/profile') &&
  !TOAST_EXCLUDED_ERROR_URLS.some((path) => address.includes(path));

export const shouldTrackError = (address = '', message = '') =>
  !isNetworkError(message) && !TRACK_EXCLUDED_ERROR_URLS.some((path) => address.includes(path));
