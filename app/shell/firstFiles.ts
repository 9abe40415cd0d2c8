import { readStoredTokens } from '@/auth/storedTokens';
import { setupLocale } from '@/core/localisation';

/** What the first picture needs. Where that fails, the start asks again and says so. */
export const firstFiles = Promise.all([
  setupLocale(),
  readStoredTokens().refreshToken || import('@/auth/LoggedOutStack'),
]);
