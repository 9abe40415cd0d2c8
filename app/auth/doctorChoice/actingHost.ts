import { trackEvent } from '@/analytics';
import { forgetDoctor } from '@/core/forgetting';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { toUserTypeCode } from '@/core/session/userTypes';
import { within } from '@/core/utils/within';
import { resetScreen } from '@/navigation';
import { STACK_MAIN } from '@/navigation/screens/shell';
import { push } from '@/platform/push';
import { getStoreClient } from '@/store';
import { forgetAnswers } from '@/store/client/carryOver';
import { persistor } from '@/store/client/persistence';
import { UPDATE_DOCTOR_ID, UPDATE_HOST } from '@/store/general/mutations';
import type { Host } from '@/store/hosts/queries';
import { isLoggingOut, LONGEST_FAREWELL } from '@/store/logout';
import { deleteRegistration } from '@/store/notifications/deviceRegistration';

import { tellChangeOfDoctor } from '../otherWindows';

/** Comes before each change of doctor; fails when the session has ended meanwhile. */
export async function leaveDoctor() {
  // The messages on screen name this doctor's patients.
  push.dismissShown().catch(() => undefined);
  await within(LONGEST_FAREWELL, deleteRegistration(), 'No answer').catch(() => undefined);
  if (isLoggingOut() || !getUserIsLoggedIn()) throw new Error('The session has ended');
}

/** While an expired token is renewed, the launch finds the way by itself, behind the app lock. */
export function enterPractice() {
  // At once: an app that ends now must not start again with the doctor before.
  persistor.write();
  tellChangeOfDoctor();
  if (!getIsAccessTokenExpired()) resetScreen(STACK_MAIN);
}

/** From here on every request acts for this host. */
export async function saveHost({ kelvoraDoctorId, userType }: Host) {
  const client = await getStoreClient();
  await client.mutate({
    mutation: UPDATE_HOST,
    variables: { kelvoraDoctorId: kelvoraDoctorId ?? '', userType: toUserTypeCode(userType) },
  });
  forgetAnswers(client);
  forgetDoctor();
}

/** Whose calendar the app shows for a medical centre; the empty text stands for none. */
export async function saveClinicDoctor(id: number | '') {
  const client = await getStoreClient();
  await client.mutate({ mutation: UPDATE_DOCTOR_ID, variables: { doctorId: String(id) } });
  forgetDoctor();
}

export async function loginAsDoctor(host: Host) {
  await saveHost(host);
  trackEvent('dappAuth', 'login', { label: 'loginAsHost' });
  enterPractice();
}
