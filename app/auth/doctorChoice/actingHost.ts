import { trackEvent } from '@/analytics';
import { within } from '@/core/utils/within';
import { forgetDoctorsCalendar } from '@/features/calendar/state/atoms';
import { deleteRegistration } from '@/features/notifications/deviceRegistration';
import { resetScreen } from '@/shell/navigation';
import { STACK_MAIN } from '@/shell/screenKeys';
import { getStoreClient } from '@/store';
import { forgetAnswers } from '@/store/client/carryOver';
import { UPDATE_DOCTOR_ID, UPDATE_HOST } from '@/store/general/mutations';
import type { Host } from '@/store/hosts/queries';
import { isLoggingOut, LONGEST_FAREWELL } from '@/store/logout';

import { getIsAccessTokenExpired } from '../expiredFlag';
import { getUserIsLoggedIn } from '../tokens';
import { toUserTypeCode } from '../userTypes';

/** Comes before each change of doctor; fails when the session has ended meanwhile. */
export async function leaveDoctor() {
  await within(LONGEST_FAREWELL, deleteRegistration(), 'No answer').catch(() => undefined);
  if (isLoggingOut() || !getUserIsLoggedIn()) throw new Error('The session has ended');
}

/** While an expired token is renewed, the launch finds the way by itself, behind the app lock. */
export function enterPractice() {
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
  forgetDoctorsCalendar();
}

/** Whose calendar the app shows for a medical centre; the empty text stands for none. */
export async function saveClinicDoctor(id: number | '') {
  const client = await getStoreClient();
  await client.mutate({ mutation: UPDATE_DOCTOR_ID, variables: { doctorId: String(id) } });
  forgetDoctorsCalendar();
}

export async function loginAsDoctor(host: Host) {
  await saveHost(host);
  trackEvent('dappAuth', 'login', { label: 'loginAsHost' });
  enterPractice();
}
