import { getStoreClient } from '@/store';
import { UPDATE_COUNTRY_CODE, UPDATE_TEST_PROPERTIES } from '@/store/general/mutations';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';

/** Where the next login and every request go: a market, and for testers one of its environments. */
export interface EnvironmentChoice {
  countryCode: string;
  isCandidate: boolean;
  isTestVorta: boolean;
  testVortaName: string;
}

const PRODUCTION = { isCandidate: false, isTestVorta: false, testVortaName: '' };

/** A fresh store holds empty texts for what was never chosen. */
export const toEnvironmentChoice = (stored?: Partial<EnvironmentChoice> | null) => ({
  countryCode: stored?.countryCode ?? '',
  isCandidate: Boolean(stored?.isCandidate),
  isTestVorta: Boolean(stored?.isTestVorta),
  testVortaName: stored?.testVortaName ?? '',
});

export async function readEnvironmentChoice() {
  const client = await getStoreClient();
  return toEnvironmentChoice(client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES }));
}

export async function saveEnvironmentChoice({ countryCode, ...testProperties }: EnvironmentChoice) {
  const client = await getStoreClient();
  await client.mutate({ mutation: UPDATE_COUNTRY_CODE, variables: { countryCode } });
  await client.mutate({ mutation: UPDATE_TEST_PROPERTIES, variables: testProperties });
}

export const setCountryOrTest = (countryCode: string) =>
  saveEnvironmentChoice({ countryCode, ...PRODUCTION });
