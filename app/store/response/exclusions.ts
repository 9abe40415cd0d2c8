import { isNetworkError } from '@/core/logger';

// The user can do nothing about these: they run on their own in the background.
const TOAST_EXCLUDED_ERROR_URLS = [
  '/api/kelvora-wrapped',
  '/api/beat',
  '/api/v2/pushregister',
  '/api/alerts/unread/count',
  '/api/v2/chat/users/unread-counter',
  '/api/color-schemas',
  '/api/profile',
  '/api/startGuide/steps',
];
const TRACK_EXCLUDED_ERROR_URLS = ['/api/kelvora-wrapped', '/api/v2/pushregister'];

export const shouldShowToast = (address = '') =>
  !TOAST_EXCLUDED_ERROR_URLS.some((path) => address.includes(path));

export const shouldTrackError = (address = '', message = '') =>
  !isNetworkError(message) && !TRACK_EXCLUDED_ERROR_URLS.some((path) => address.includes(path));
