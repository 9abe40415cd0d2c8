/*
 * Chains two queries: the answer about the host supplies the facility id that the permissions
 * query needs.
 */
import { isClinicUserTypeCode } from '@/core/session/userTypes';

import { GET_HOST } from '../general/queries';
import { useQuery } from '../hooks/queries';
import { GET_PERMISSIONS } from './queries';

const MANAGE_REVIEWS = 'opinions-management';

interface Options {
  userTypeId?: number | string | null;
}

/** Whether the user may manage reviews: in a clinic the marketplace decides, others always may. */
export function useFacilityPermissions({ userTypeId }: Options) {
  const isInClinic = isClinicUserTypeCode(userTypeId);
  const host = useQuery(GET_HOST).data;
  // The empty text keeps the variable a string and, being falsy, holds the second query back until
  // the id is known.
  const facilityId = host?.kelvoraDoctorId ?? '';
  const { data } = useQuery(GET_PERMISSIONS, {
    skip: !isInClinic || !facilityId,
    variables: { facilityId },
  });
  // While loading, or without an answer, the list is empty, so a clinic user is refused until the
  // permission arrives.
  const granted = data?.getPermissions?.assigned_permissions ?? [];
  return { hasPermissions: !isInClinic || granted.includes(MANAGE_REVIEWS) };
}
