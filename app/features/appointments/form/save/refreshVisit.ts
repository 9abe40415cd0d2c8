import { setShouldRefresh } from '@/features/calendar/shared/atoms';
import { getStoreClient } from '@/store';
import { GET_APPOINTMENT_BY_ID } from '@/store/appointments/queries';

/** The calendar and the visit's page, to which the user may go back, show what the server has now. */
export async function refreshVisit() {
  setShouldRefresh(true);
  const client = await getStoreClient();
  // A page whose visit is gone closes itself.
  await client.refetchQueries({ include: [GET_APPOINTMENT_BY_ID] }).catch(() => undefined);
}
