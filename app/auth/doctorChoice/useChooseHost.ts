import { useState } from 'react';

import { useOutcome } from '@/components/fetched/useOutcome';
import { usePromise } from '@/components/fetched/usePromise';
import { useSystemBack } from '@/design-system/useSystemBack';
import { getStoreClient } from '@/store';
import type { Host } from '@/store/hosts/queries';

import { leaveDoctor } from './actingHost';
import { type DoctorRow, handleHosts } from './handleHosts';

/** The hosts that the user may act for, then a medical centre's doctors. */
export function useChooseHost() {
  const [localHost, setLocalHost] = useState<Host[]>([]);
  const [isBusy, setIsBusy] = useState(false);
  const {
    data: choice,
    error,
    refetch,
  } = usePromise(
    async () => handleHosts({ client: await getStoreClient(), localHost, setLocalHost }),
    localHost,
  );
  // A centre picked by mistake can be left again.
  useSystemBack(localHost.length > 0, () => setLocalHost([]));
  const doctors = useOutcome(
    // Without a choice the app is on its way to another screen.
    { data: choice, loading: !error, error, refetch },
    { question: localHost, select: (current) => current.doctors },
  );

  async function onSelectDoctor(doctor: DoctorRow) {
    setIsBusy(true);
    try {
      await leaveDoctor();
      await choice?.onLogin(doctor);
    } catch {
      // The list shows again, for another try.
    } finally {
      setIsBusy(false);
    }
  }

  return { doctors, isBusy, onSelectDoctor };
}
