/*
 * Fetches the profile of the logged-in user and passes it on in a fixed order: unsaved texts,
 * logger, then analytics, which is awaited. Nobody logged in, an answer without a profile and a
 * failure all give an empty object, so callers must expect each field to be missing.
 */
import type { ApolloClient } from '@apollo/client';

import { initialise } from '@/analytics';
import { defineUser, logErrorFromException } from '@/core/logger';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { keepUnsavedOf } from '@/core/unsavedTexts';
import { getStoreClient } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';
import type { UserProfile } from '@/store/user/types';

interface ProfileOptions {
  client?: ApolloClient;
  fetchPolicy?: ApolloClient.QueryOptions['fetchPolicy'];
}

/** Loads the user's profile and tells error tracking and analytics who is logged in. */
export async function setupUserProfile({
  client,
  fetchPolicy = 'network-only',
}: ProfileOptions = {}): Promise<{ userProfile: Partial<UserProfile> }> {
  if (!getUserIsLoggedIn()) return { userProfile: {} };
  try {
    const store = client ?? (await getStoreClient());
    // By default this asks the server even if the cache holds a profile.
    const { data } = await store.query({ query: GET_PROFILE, fetchPolicy });
    const userProfile = data?.getProfile;
    if (!userProfile) return { userProfile: {} };

    keepUnsavedOf(userProfile.id);
    defineUser({
      countryCode: userProfile.countryCode ?? undefined,
      kelvoraUserId: userProfile.kelvoraUserId ?? undefined,
      userType: userProfile.userType ?? undefined,
      isTestUser: userProfile.isTestUser ?? undefined,
    });
    await initialise({ profile: userProfile });
    return { userProfile };
  } catch (errorFromExceptionValue) {
    // The try spans analytics too: if its start fails, the result is empty as well.
    logErrorFromException({
      errorFromExceptionValue,
      errorMessageOrigin: 'SETUP_USER_PROFILE_ERROR',
    });
    return { userProfile: {} };
  }
}
