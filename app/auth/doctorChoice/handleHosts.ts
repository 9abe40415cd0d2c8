import type { ApolloClient } from '@apollo/client';

import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { isClinicUserTypeCode } from '@/core/session/userTypes';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { GET_HOSTS, type Host } from '@/store/hosts/queries';
import { logoutAndResetStore } from '@/store/logout';

import { loginAsDoctor, saveClinicDoctor, saveHost } from './actingHost';

/** A row that the user can pick. */
export interface DoctorRow {
  id: number;
  name: string;
  username: string;
}

/** What there is to choose from, and what a choice does. */
export interface Choice {
  doctors: DoctorRow[];
  onLogin: (doctor: DoctorRow) => Promise<void>;
}

interface HostsContext {
  client: ApolloClient;
  /** The medical centre that was picked from several hosts. */
  localHost?: Host[];
  setLocalHost?: (hosts: Host[]) => void;
}

/** Decides alone where there is nothing to choose; then there is no choice to give back. */
export async function handleHosts({
  client,
  localHost = [],
  setLocalHost,
}: HostsContext): Promise<Choice | undefined> {
  const hosts = localHost.length === 1 ? localHost : await loadHosts(client);
  const [host] = hosts;
  if (!host) {
    // Without a word the login would only seem to have failed.
    warn({ message: loc.t('qr_section_mobile_error_no_clinics_allowed'), asToast: true });
    logoutAndResetStore();
    return undefined;
  }
  if (hosts.length > 1) return handleLoginWithMultipleHosts({ hosts, setLocalHost });
  if (isClinicUserTypeCode(host.userType)) return loginWithClinicSingleHost({ client, host });
  await saveClinicDoctor('');
  await loginAsDoctor(host);
}

async function loadHosts(client: ApolloClient) {
  const { data } = await client.query({ query: GET_HOSTS, fetchPolicy: 'network-only' });
  return data?.hosts ?? [];
}

async function loginWithClinicSingleHost({ client, host }: { client: ApolloClient; host: Host }) {
  const { data } = await client.query({ query: GET_CLINIC_DOCTORS, fetchPolicy: 'network-only' });
  const doctors = data?.doctors ?? [];
  const onLogin = async ({ id }: DoctorRow) => {
    await saveClinicDoctor(id);
    await loginAsDoctor(host);
  };
  const [doctor] = doctors;
  if (doctor && doctors.length === 1) {
    await onLogin(doctor);
    return undefined;
  }
  return { doctors, onLogin };
}

function handleLoginWithMultipleHosts({
  hosts,
  setLocalHost,
}: Pick<HostsContext, 'setLocalHost'> & { hosts: Host[] }): Choice {
  return {
    doctors: hosts,
    onLogin: async ({ id }) => {
      const host = hosts.find((candidate) => candidate.id === id);
      if (!host) return;
      // A doctor of another centre must not stay behind, whatever happens next.
      await saveClinicDoctor('');
      if (!isClinicUserTypeCode(host.userType)) return loginAsDoctor(host);
      await saveHost(host);
      setLocalHost?.([host]);
    },
  };
}
