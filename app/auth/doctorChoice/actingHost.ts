import { trackEvent } from '@/analytics';
import { forgetDoctorsCalendar } from '@/features/calendar/state/atoms';
import { resetScreen } from '@/shell/navigation';
import { STACK_MAIN } from '@/shell/screenKeys';
import { getStoreClient } from '@/store';
import { forgetAnswers } from '@/store/client/carryOver';
import { UPDATE_DOCTOR_ID, UPDATE_HOST } from '@/store/general/mutations';
import type { Host } from '@/store/hosts/queries';

import { toUserTypeCode } from '../userTypes';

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
  resetScreen(STACK_MAIN);
}
