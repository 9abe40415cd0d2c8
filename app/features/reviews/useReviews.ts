/*
 * Chooses between two paged lists, a doctor's own reviews and a clinic's reviews of one doctor,
 * and returns the same shape for both. The hooks for both are called on each render, as React
 * requires, and skip keeps the unneeded one idle. Clinic ids come from useClinicDoctor, and its
 * request is passed on as what the clinic list needs.
 */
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
  const doctor = useGetDoctor();
  const { userTypeId } = doctor.profile;
  // Until the user type is known this is false; the doctor's list then waits only for a doctorId.
  const isClinic = userTypeId != null && !isDoctorOrSecretaryUserTypeCode(userTypeId);
  const doctorId = String(doctor.kelvoraDoctorId ?? '');
  const clinic = useClinicDoctor(isClinic);

  const extraArgs = {
    page: 1,
    limit: PAGE_SIZE,
    filters: isClinic ? { ...filters, doctorIds: clinic.doctorId } : filters,
  };
  // With 3 pages, page 1 leads to a request for page 2, and page 3 gives false, which ends the
  // list. The next request repeats the filters and limit.
  const getPage = ({ opinions }: { opinions: ReviewsPage | null }) => ({
    rows: opinions?._items,
    next: opinions &&
      opinions.page < opinions.pages && {
        extraArgs: { ...extraArgs, page: opinions.page + 1 },
      },
  });

  const ofDoctor = useFetchedList(GET_DOCTOR_OPINIONS_LIST, {
    variables: { doctorId, extraArgs },
    skip: isClinic || !doctorId,
    needs: doctor,
    getPage,
  });
  // An empty string stands for an id that isn't known, so the request waits until both are there.
  const ofClinic = useFetchedList(GET_FACILITY_OPINIONS_LIST, {
    variables: { facilityId: clinic.facilityId, extraArgs },
    skip: !isClinic || !clinic.facilityId || !clinic.doctorId,
    needs: clinic.request,
    getPage,
  });
  // Asked for doctors only; a clinic gets an empty array of addresses.
  const addresses = useQuery(GET_FILTERS_DATA, {
    variables: { doctorId },
    skip: isClinic || !doctorId,
  }).data?.filtersData?._items;

  return {
    list: isClinic ? ofClinic : ofDoctor,
    addresses: addresses ?? [],
    /** Whose reviews they are, as the marketplace knows them. */
    of: isClinic ? { doctorId: clinic.doctorId, facilityId: clinic.facilityId } : { doctorId },
  };
}

/** The marketplace knows the clinic and its doctor by other ids than the practice. */
function useClinicDoctor(isNeeded: boolean) {
  const host = useQuery(GET_HOST).data;
  const ownId = useQuery(GET_DOCTOR_ID).data?.doctorId;
  const request = useQuery(GET_CLINIC_DOCTORS, { skip: !isNeeded });
  // The ids are compared as strings, since a number would never strictly equal one.
  const doctor = request.data?.doctors?.find(({ id }) => String(id) === ownId);
  return {
    request,
    facilityId: String(host?.kelvoraDoctorId ?? ''),
    doctorId: String(doctor?.kelvoraDoctorId ?? ''),
  };
}
