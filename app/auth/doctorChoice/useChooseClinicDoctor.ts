import { useEffect, useState } from 'react';

import { deleteRegistration } from '@/features/notifications/deviceRegistration';
import { resetScreen } from '@/shell/navigation';
import { STACK_MAIN } from '@/shell/screenKeys';
import { useQuery } from '@/store';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { logoutAndResetStore } from '@/store/logout';

import { saveClinicDoctor } from './actingHost';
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
      await deleteRegistration();
      await saveClinicDoctor(id);
      resetScreen(STACK_MAIN);
    } catch {
      setIsBusy(false);
    }
  }

  const doctors = data?.doctors ?? [];
  return { doctors, isLoading: isBusy || (loading && doctors.length === 0), onSelectDoctor };
}
