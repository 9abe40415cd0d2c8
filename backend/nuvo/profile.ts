/*
 * Builds the profile of the signed-in account and the list of those it may act for, and works out
 * on whose behalf a request is made. User type 4 is the secretary, types 3 and 6 are centres. A
 * secretary's doctor is picked by a request header, so one account can get different profiles from
 * one request to the next. That choice is made in hostOf, and both the acting doctor and the
 * profile build on it.
 */
import type { Account } from '../data/types';
import type { Call } from '../http/call';

export const cultures: Record<string, string> = {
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

/** Under the name by which the app reached this server. */
export const origin = ({ headers }: Call) => `http://${headers.host}`;

export const isCentre = ({ userTypeId }: Account) => userTypeId === 3 || userTypeId === 6;

/** The doctor that a secretary works for in this request. */
export function hostOf({ data, account, headers }: Pick<Call, 'data' | 'account' | 'headers'>) {
  // Undefined means that the account acts for itself, and callers fall back to the account's own
  // id.
  if (account.userTypeId !== 4) return undefined;
  const hosts = account.doctorIds.map((id) => data.doctors[id]);
  // The header is text, so the number is turned into a string to compare. A missing or unknown
  // header gives the first doctor: with marketplace ids 501 and 502, '502' picks the second and
  // '999' the first. A secretary without doctors gets undefined.
  return hosts.find((host) => String(host?.marketplaceId) === headers.kelvoradoctor) ?? hosts[0];
}

/** Whose alerts are shown, and whose a new reminder or patient is; a centre keeps its own. */
export const actingDoctor = (call: Call) => hostOf(call)?.id ?? call.account.id;

export function profile(call: Call) {
  const { data, account, market } = call;
  const host = hostOf(call);
  // An account without a host is looked up under its own id; if no doctor is stored there, the
  // speciality is an empty string.
  const doctor = host ?? data.doctors[account.id];
  // The account's stored profile is spread last, so a field in it replaces the one worked out here
  // under the same name. With a host, the account's own marketplace id moves out of
  // kelvoraDoctorId, which becomes null, and the host's id is given beside it. The active
  // schedules are those of all the account's doctors, not just of the chosen host.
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
    kelvoraProfileUrl: `${origin(call)}/marketplace/${market}/doctor/${account.id}`,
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

/** Whom the account may act for: a centre itself, a secretary her doctors, a doctor himself. */
export function hostRecords({ data, account }: Call) {
  const { id, name, email, marketplaceId, userTypeId, doctorIds } = account;
  // A centre is listed from its account, under its own type. In the other case the empty array
  // makes flatMap drop an id that has no doctor, so the mapping below never meets undefined.
  const hosts = isCentre(account)
    ? [{ id, name, email, marketplaceId, userType: userTypeId }]
    : doctorIds.flatMap((key) => data.doctors[key] ?? []).map((host) => ({ ...host, userType: 1 }));
  return hosts.map((host) => ({
    id: host.id,
    hideMailAddress: false,
    name: host.name,
    photo: null,
    userType: host.userType,
    username: host.email,
    kelvoraDoctorId: String(host.marketplaceId),
  }));
}
