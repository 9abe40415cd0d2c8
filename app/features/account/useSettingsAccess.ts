/*
 * Gathers the flags that decide which rows the account tab gets, from remote settings, feature
 * toggles, queries, atoms and the profile. useSettingsAccess reads them with hooks and puts them
 * into one object; the two helpers above it work out the flags for reviews and for importing
 * contacts. A render returns what is known at that moment, and a source that answers later causes
 * another render with its flag changed.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { getFailed } from '@/components/fetched/FailedPart';
import { isDeveloperOptionActived } from '@/components/version/developerOptions';
import { useOnMount } from '@/core/effects';
import {
  isFirstNotificationsCenterVisitAtom,
  isFirstTimeShowingSecuritySettingsAtom,
} from '@/core/firstVisits';
import {
  FB_REMOTE_CONFIG_REGISTRY,
  getFBFeatureConfig,
  useRemoteConfig,
} from '@/core/remoteConfig';
import { securityEnabledAtom } from '@/core/session/lockFlags';
import { isDoctorOrSecretaryUserTypeCode } from '@/core/session/userTypes';
import { useCanSeeReferralProgram } from '@/features/referral/shared/useCanSeeReferralProgram';
import { useQuery } from '@/store';
import { useFacilityPermissions } from '@/store/facility/useFacilityPermissions';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { IMPORT_FOR } from '@/store/patients/queries';
import { usePaymentsAccess } from '@/store/payments/usePaymentsAccess';
import type { UserProfile } from '@/store/user/types';

import type { SettingsAccess } from './settingsRows';

/** Reviews can be switched off for a whole market; in a clinic the user needs the right to manage them. */
function useReviewsAccess(userTypeId: UserProfile['userTypeId'] | undefined) {
  const { hasPermissions } = useFacilityPermissions({ userTypeId });
  // False until the config has been read, so the reviews row starts out hidden.
  const [isActivated, setIsActivated] = useState(false);
  // Read once, on mount: a config that changes later is seen at the next mount. Boolean() makes a
  // missing isActivated count as off.
  useOnMount(() => {
    getFBFeatureConfig<{ isActivated: boolean }>(
      FB_REMOTE_CONFIG_REGISTRY.opinionsConfigurations,
    ).then((config) => setIsActivated(Boolean(config.isActivated)));
  });
  return isActivated && hasPermissions;
}

/** Contacts can only be imported where there is no question into which facility. */
function useContactsImportAccess(profile: UserProfile | undefined) {
  const isEnabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.isContactImportEnabled);
  const targets = useQuery(IMPORT_FOR).data?.importFor;
  // None or one target leaves no choice to make; two or more do. The check for null comes first,
  // so a list that isn't there yet closes the import: undefined gives false, a list of one gives
  // true, a list of two gives false.
  const isClear = targets != null && targets.length < 2;
  // Someone impersonating a user can't import, even when the other two conditions hold.
  return isEnabled && isClear && !profile?.isImpersonator;
}

/** What isn't known yet counts as closed: its row comes later, and the others wait for none. */
export function useSettingsAccess(profile: UserProfile | undefined): SettingsAccess {
  const userTypeId = profile?.userTypeId;
  const payments = usePaymentsAccess();
  // One half of the condition for voicemail: the profile's own voicemail has to be set too, and
  // without a profile the result is false.
  const hasSecretary = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.showVirtualSecretary);
  const hasFeedback = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.isFeedbackEnabled);
  const hasLiveAgent = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.isLiveAgentEnabled);
  // Either of these two shows the security row. Whoever has the lock on keeps the row when the
  // toggle doesn't offer it, and so can still reach its settings.
  const isLocked = useAtomValue(securityEnabledAtom);
  const isLockOffered = useUnleashFeatureToggle(UNLEASH_REGISTRY.ShouldShowSecurityFeatureDapp);

  // Some of the values below are hook calls as well. They have to run in each render and in the
  // same order, so there can be no early return above this and no condition around them.
  return {
    hasReferralProgram: useCanSeeReferralProgram(),
    hasReviews: useReviewsAccess(userTypeId),
    hasPayments: payments.canConfigurePayments,
    hasPaymentsOnboarding: payments.canOpenAccount,
    failedPayments: getFailed(payments.answer),
    hasVoicemail: Boolean(profile?.voicemail && hasSecretary),
    hasFeedback: Boolean(hasFeedback),
    hasLiveAgent: Boolean(hasLiveAgent),
    hasContactsImport: useContactsImportAccess(profile),
    hasNotificationsCenter: isDoctorOrSecretaryUserTypeCode(userTypeId),
    hasDeveloperOptions: useAtomValue(isDeveloperOptionActived),
    hasSecurity: isLocked || isLockOffered,
    isNotificationsCenterNew: useAtomValue(isFirstNotificationsCenterVisitAtom),
    isSecurityNew: useAtomValue(isFirstTimeShowingSecuritySettingsAtom),
  };
}
