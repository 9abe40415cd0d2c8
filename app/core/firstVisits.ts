import { persistedAtom } from '@/core/persistedAtom';

/** True until the notifications centre has been visited. */
export const isFirstNotificationsCenterVisitAtom = persistedAtom(
  'isFirstNotificationsCenterVisit',
  true,
).atom;

/** True until the security settings have been visited. */
export const isFirstTimeShowingSecuritySettingsAtom = persistedAtom(
  'isFirstTimeShowingSecuritySettings',
  true,
).atom;

/** True until the referral programme has been visited. */
export const isFirstReferralProgramVisit = persistedAtom('isFirstReferralProgramVisit', true);
