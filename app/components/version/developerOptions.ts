import { application } from '@/core/errorTracking';
import { persistedAtom } from '@/core/persistedAtom';

/** Whether the app shows its developer tools: hidden at first only where real users work. */
export const isDeveloperOptionActived = persistedAtom(
  'developerSettings',
  !application.production,
).atom;
