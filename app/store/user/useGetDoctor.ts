import { GET_DOCTOR_ID } from '../general/queries';
import { useQuery } from '../hooks/queries';
import { GET_PROFILE } from './queries';
import type { UserProfile } from './types';

interface Options {
  skip?: boolean;
}

/**
 * The doctor whose data the app shows: the one that a clinic acts for, else the one that a secretary
 * works for, else the user.
 */
export function useGetDoctor({ skip = false }: Options = {}) {
  const { data, loading, error, refetch } = useQuery(GET_PROFILE, { skip });
  const actingDoctorId = useQuery(GET_DOCTOR_ID).data?.doctorId;
  const profile: Partial<UserProfile> = data?.getProfile ?? {};
  return {
    doctorId: Number(actingDoctorId) || profile.hostId || profile.id,
    loading,
    profile,
    kelvoraDoctorId: profile.kelvoraDoctorId || profile.hostKelvoraDoctorId,
    error,
    refetch,
  };
}
