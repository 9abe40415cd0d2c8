/*
 * Writes an environment choice to the store in two mutations, the country first, so a failure
 * there leaves the test properties untouched.
 */
import { getStoreClient } from '@/store';
import { UPDATE_COUNTRY_CODE, UPDATE_TEST_PROPERTIES } from '@/store/general/mutations';

import type { EnvironmentChoice } from './environmentChoice';

const PRODUCTION = { isCandidate: false, isTestVorta: false, testVortaName: '' };

export async function saveEnvironmentChoice({ countryCode, ...testProperties }: EnvironmentChoice) {
  const client = await getStoreClient();
  await client.mutate({ mutation: UPDATE_COUNTRY_CODE, variables: { countryCode } });
  await client.mutate({ mutation: UPDATE_TEST_PROPERTIES, variables: testProperties });
}

/**
 * Sets all three test properties back, so no earlier test environment stays chosen.
 */
export const setCountryOrTest = (countryCode: string) =>
  saveEnvironmentChoice({ countryCode, ...PRODUCTION });
