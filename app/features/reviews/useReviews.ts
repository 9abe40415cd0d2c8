import { useFetchedList } from '@/components/fetched/useFetchedList';
import { isDoctorOrSecretaryUserTypeCode } from '@/core/session/userTypes';
import { useQuery } from '@/store';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';
import {
  GET_DOCTOR_OPINIONS_LIST,
  GET_FACILITY_OPINIONS_LIST,
  GET_FILTERS_DATA,
} from '@/store/reviews/queries';
import type { ReviewFilters, ReviewsPage } from '@/store/reviews/types';
import { useGetDoctor } from '@/store/user/useGetDoctor';

const PAGE_SIZE = 8;

/** The doctor's own reviews, or for a clinic those of the doctor whom the user acts for. */
export function useReviews(filters: ReviewFilters) {
  const { profile } = useGetDoctor();
  const isDoctor = isDoctorOrSecretaryUserTypeCode(profile.userTypeId);
  const doctorId = String(profile.kelvoraDoctorId || profile.hostKelvoraDoctorId || '');
  const clinic = useClinicDoctor(!isDoctor);

  const extraArgs = { page: 1, limit: PAGE_SIZE, filters };
  const getPage = ({ opinions }: { opinions: ReviewsPage | null }) => ({
    rows: opinions?._items,
    next: opinions &&
      opinions.page < opinions.pages && {
        extraArgs: { ...extraArgs, filters: requestFilters, page: opinions.page + 1 },
      },
  });
  const requestFilters = isDoctor ? filters : { ...filters, doctorIds: clinic.doctorId };

  const ofDoctor = useFetchedList(GET_DOCTOR_OPINIONS_LIST, {
    variables: { doctorId, extraArgs },
    skip: !isDoctor || !doctorId,
    getPage,
  });
  const ofClinic = useFetchedList(GET_FACILITY_OPINIONS_LIST, {
    variables: {
      facilityId: clinic.facilityId,
      extraArgs: { ...extraArgs, filters: requestFilters },
    },
    skip: isDoctor || !clinic.facilityId || !clinic.doctorId,
    getPage,
  });
  const addresses = useQuery(GET_FILTERS_DATA, {
    variables: { doctorId },
    skip: !isDoctor || !doctorId,
  }).data?.filtersData?._items;

  return {
    list: isDoctor ? ofDoctor : ofClinic,
    addresses: addresses ?? [],
    facilityId: isDoctor ? undefined : clinic.facilityId,
  };
}

/** The marketplace knows the clinic and its doctor by other ids than the practice. */
function useClinicDoctor(isNeeded: boolean) {
  const host = useQuery(GET_HOST).data;
  const ownId = useQuery(GET_DOCTOR_ID).data?.doctorId;
  const { data } = useQuery(GET_CLINIC_DOCTORS, { skip: !isNeeded });
  const doctor = data?.doctors?.find(({ id }) => String(id) === ownId);
  return {
    facilityId: String(host?.kelvoraDoctorId ?? ''),
    doctorId: String(doctor?.kelvoraDoctorId ?? ''),
  };
}
