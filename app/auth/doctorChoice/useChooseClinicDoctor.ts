import { useState } from 'react';

import { useFetched } from '@/components/fetched/useFetched';
import { useOnChange } from '@/core/effects';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { logoutAndResetStore } from '@/store/logout';

import { enterPractice, leaveDoctor, saveClinicDoctor } from './actingHost';
import type { DoctorRow } from './handleHosts';

/** The doctors of the medical centre that the user already acts for. */
export function useChooseClinicDoctor() {
  const doctors = useFetched(GET_CLINIC_DOCTORS, { select: (answer) => answer.doctors ?? [] });
  const [isBusy, setIsBusy] = useState(false);

  useOnChange(doctors.status, () => {
    if (doctors.status === 'failed') logoutAndResetStore();
  });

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

  return { doctors, isBusy, onSelectDoctor };
}
