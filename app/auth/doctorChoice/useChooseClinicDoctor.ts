/*
 * Loads the clinic's doctors and carries out a pick in a fixed order: the current doctor is left,
 * the new id is saved, then the practice is entered. A refused fetch logs the user out, while
 * other failures stay visible in the returned doctors.
 */
import { useState } from 'react';

import { useFetched } from '@/components/fetched/useFetched';
import { useOnChange } from '@/core/effects';
import { isRefusal } from '@/core/logger';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { logoutAndResetStore } from '@/store/logout';

import { enterPractice, leaveDoctor, saveClinicDoctor } from './actingHost';
import type { DoctorRow } from './handleHosts';

/** The doctors of the medical centre that the user already acts for. */
export function useChooseClinicDoctor() {
  const doctors = useFetched(GET_CLINIC_DOCTORS, { select: (answer) => answer.doctors ?? [] });
  const [isBusy, setIsBusy] = useState(false);

  // Who only lacks an answer can try again.
  const isRefused = doctors.status === 'failed' && isRefusal(doctors.failure);
  useOnChange(isRefused, () => {
    if (isRefused) logoutAndResetStore();
  });

  async function onSelectDoctor({ id }: DoctorRow) {
    setIsBusy(true);
    try {
      await leaveDoctor();
      await saveClinicDoctor(id);
      enterPractice();
    } catch {
      // Busy is lifted only after a failure; a successful pick leaves it on while the practice
      // opens.
      setIsBusy(false);
    }
  }

  return { doctors, isBusy, onSelectDoctor };
}
