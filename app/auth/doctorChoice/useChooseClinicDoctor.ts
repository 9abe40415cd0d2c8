import { useEffect, useState } from 'react';

import { useQuery } from '@/store';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { logoutAndResetStore } from '@/store/logout';

import { enterPractice, leaveDoctor, saveClinicDoctor } from './actingHost';
import type { DoctorRow } from './handleHosts';

/** The doctors of the medical centre that the user already acts for. */
export function useChooseClinicDoctor() {
  const { data, loading, error } = useQuery(GET_CLINIC_DOCTORS);
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    if (error) logoutAndResetStore();
  }, [error]);

  async function onSelectDoctor({ id }: DoctorRow) {
    setIsBusy(true);
    try {
      await leaveDoctor();
      await saveClinicDoctor(id);
      enterPractice();
    } catch {
      setIsBusy(false);
    }
  }

  const doctors = data?.doctors ?? [];
  return { doctors, isLoading: isBusy || (loading && doctors.length === 0), onSelectDoctor };
}
