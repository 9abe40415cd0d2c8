/*
 * Finds the address of a service inside a named test environment. The first successful fetch fills
 * a module-level list that all later lookups share, so the registry is not asked again after that.
 * The exported getters go through findUrl; for most services requireUrl turns a missing address
 * into an error, while the Nuvo lookup passes the empty text on to its caller.
 */
import { httpFetch } from '@/platform/http';
import { settings } from '@/platform/settings';

/** The maker's internal test environments, kept for the run once the registry has answered. */
export interface TestVorta {
  name: string;
  status: string;
  applications: { name: string; url: string }[];
  parameters: { locale: string };
}

const APPLICATION_NAME = {
  SSO: 'sso',
  NUVO: 'nuvo',
  PACKAGE_APP: 'package',
  MARKETPLACE: 'monolith',
  PATIENT_REQUEST_APP: 'patient-request',
} as const;

const USABLE_STATUSES = ['Created', 'Updated'];
const NOT_FOUND = 'TestVortaNotFound';

/**
 * Set only after the fetch and the parsing have succeeded, so a rejected request leaves it
 * undefined and the next call asks again. An empty list counts as an answer and is kept too.
 */
let usableEnvironments: TestVorta[] | undefined;

const findApplication = (entry: TestVorta | undefined, name: string) =>
  entry?.applications.find((application) => application.name === name);

export async function getTestVortaNuvoApiActiveValues(): Promise<TestVorta[]> {
  if (usableEnvironments) return usableEnvironments;
  const answer = await httpFetch(settings.testEnvironments.url, {
    headers: { Authorization: `Bearer ${settings.testEnvironments.token}` },
  });
  const entries = (await answer.json()) as TestVorta[];
  // An entry with another status is dropped here, so later lookups can't tell it from a name that
  // never existed.
  usableEnvironments = entries.filter(
    (entry) =>
      findApplication(entry, APPLICATION_NAME.NUVO) && USABLE_STATUSES.includes(entry.status),
  );
  return usableEnvironments;
}

async function findUrl(environmentName: string, applicationName: string) {
  const entries = await getTestVortaNuvoApiActiveValues();
  const entry = entries.find(({ name }) => name === environmentName);
  // An unknown name and an entry without the application both end as the empty text.
  return findApplication(entry, applicationName)?.url ?? '';
}

async function requireUrl(environmentName: string, applicationName: string) {
  const url = await findUrl(environmentName, applicationName);
  if (!url) throw testVortaNotFound(environmentName);
  return url;
}

/**
 * The marker goes into the message because isTestVortaNotFoundError recognises the failure by its
 * text alone.
 */
export const testVortaNotFound = (name: string) =>
  new Error(`${NOT_FOUND}: test vorta with name ${name} it was not found`);

export const isTestVortaNotFoundError = (error?: { message?: string } | null) =>
  Boolean(error?.message?.includes(NOT_FOUND));

export const getTestVortaSSOUrl = (name: string) => requireUrl(name, APPLICATION_NAME.SSO);
export const getTestVortaPackageAppUrl = (name: string) =>
  requireUrl(name, APPLICATION_NAME.PACKAGE_APP);
export const getTestVortaPatientRequestUrl = (name: string) =>
  requireUrl(name, APPLICATION_NAME.PATIENT_REQUEST_APP);
export const getTestVortaMarketplaceAppUrl = async (name: string) =>
  (await requireUrl(name, APPLICATION_NAME.MARKETPLACE)).replace(/\/$/, '');

/** The Nuvo API of a test environment; an unknown name gives the empty text. */
export async function getEndpointByTestVortaName(name: string, path: string) {
  const url = await findUrl(name, APPLICATION_NAME.NUVO);
  // An empty address stays empty here; without the check the caller would get the bare path.
  return url && url + path;
}
