import { isUserTypePermissionGranted, PERMISSION__EDIT_CREATE_EHR } from '@/core/permissions';
import { persistedAtom } from '@/core/persistedAtom';
import { getStoreClient } from '@/store';
import { EXTRA_FEATURES } from '@/store/extraFeatures';
import { GET_EXTRA_FEATURES } from '@/store/extraFeatures/queries';
import { GET_PROFILE } from '@/store/user/queries';

/** Of this device, whoever signs in. */
const shown = persistedAtom('isAIAssistantModalShown', false);

export const noteIntroduction = () => void shown.save(true).catch(() => undefined);

/** Whether to tell the user of the AI notes: once, and only who can have them. */
export async function isIntroductionDue() {
  if (await shown.load()) return false;
  const client = await getStoreClient();
  const [features, profile] = await Promise.all([
    // What the device remembers may be from before the notes were activated.
    client.query({ query: GET_EXTRA_FEATURES, fetchPolicy: 'network-only' }),
    client.query({ query: GET_PROFILE }),
  ]);
  const assistant = features.data?.extraFeatures?.find(
    ({ id }) => id === EXTRA_FEATURES.AI_ASSISTANT,
  );
  const userType = profile.data?.getProfile?.userType;
  return (
    assistant?.isActivated === true &&
    isUserTypePermissionGranted(PERMISSION__EDIT_CREATE_EHR, userType)
  );
}
