import type { Account, Data } from '../data/types';
import type { Call } from '../http/call';
import type { Routes } from '../http/router';

const cultures: Record<string, string> = {
  ar: 'es-AR',
  br: 'pt-BR',
  cl: 'es-CL',
  cz: 'cs-CZ',
  co: 'es-CO',
  de: 'de-DE',
  es: 'es-ES',
  it: 'it-IT',
  mx: 'es-MX',
  pe: 'es-PE',
  pl: 'pl-PL',
  pt: 'pt-PT',
  tr: 'tr-TR',
};

const isCentre = ({ userTypeId }: Account) => userTypeId === 3 || userTypeId === 6;

/** The doctor that a secretary works for in this request. */
function hostOf({ data, account, headers }: Call) {
  if (account.userTypeId !== 4) return undefined;
  const hosts = account.doctorIds.map((id) => data.doctors[id]);
  return hosts.find((host) => String(host?.marketplaceId) === headers.kelvoradoctor) ?? hosts[0];
}

function profile(call: Call) {
  const { data, account, market } = call;
  const host = hostOf(call);
  const doctor = host ?? data.doctors[account.id];
  return {
    id: account.id,
    name: account.name,
    username: account.email,
    loginUsername: account.email,
    userType: account.userType,
    userTypeId: account.userTypeId,
    culture: cultures[market],
    countryCode: market,
    specialityName: doctor?.specialityName ?? '',
    settings: {},
    commercialType: 'plus',
    createdAt: '2021-03-15T09:00:00',
    orvintaId: account.marketplaceId,
    kelvoraUserId: account.marketplaceId + 100_000,
    kelvoraDoctorId: host ? null : account.marketplaceId,
    hostKelvoraDoctorId: host?.marketplaceId ?? null,
    kelvoraProfileUrl: `http://127.0.0.1/${account.marketplaceId}`,
    hostId: host?.id ?? null,
    hostUsername: host?.email ?? null,
    hasPrivateSchedules: true,
    hasScheduleInFakeClinic: false,
    hasCenterSchedules: isCentre(account),
    centerWithMultipleFacilities: false,
    isFakeClinic: false,
    isSecretaryFakeClinic: false,
    isSecretaryOfPublicPractitioner: false,
    userSettings: account.settings,
    voicemail: true,
    isTestUser: true,
    isSubscribed: true,
    activeSchedules: Object.values(data.schedules)
      .filter(({ doctorId }) => account.doctorIds.includes(doctorId))
      .map(({ id }) => id),
    firstName: account.firstName,
    lastName: account.lastName,
    campaignsEnabled: true,
    advanceAppointmentEnabled: true,
    invoicingEnabled: true,
    doctorCountInClinic: isCentre(account) ? account.doctorIds.length : 0,
    newFakeClinicImplementation: false,
    hasDiagnosticsPOC: false,
    pushNotificationSettingsMenu: true,
    canSendCalendars: true,
    userAccesses: [0, 1, 2, 3, 4, 5, 6, 7].map((accessId) => ({ accessId, enabled: true })),
    isImpersonator: false,
    hasStartGuide: false,
    hasActivationSystem: false,
    clinicName: account.clinicName,
    ...account.profile,
  };
}

const hostRecord = (data: Data, doctorId: number) => {
  const doctor = data.doctors[doctorId];
  return {
    id: doctorId,
    hideMailAddress: false,
    name: doctor?.name,
    photo: null,
    userType: 1,
    username: doctor?.email,
    kelvoraDoctorId: String(doctor?.marketplaceId),
  };
};

export const accountRoutes: Routes = {
  'GET /api/profile': profile,
  'POST /api/beat': () => undefined,
  'GET /api/users/hosts': ({ data, account }) =>
    isCentre(account)
      ? [
          {
            id: account.id,
            hideMailAddress: false,
            name: account.name,
            photo: null,
            userType: account.userTypeId,
            username: account.email,
            kelvoraDoctorId: String(account.marketplaceId),
          },
        ]
      : account.doctorIds.map((id) => hostRecord(data, id)),
};
