import { getLocalCountry } from '@/core/markets';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';
import { readLocalState } from '@/store/readLocalState';

/** Where the next login and every request go: a market, and for testers one of its environments. */
export interface EnvironmentChoice {
  countryCode: string;
  isCandidate: boolean;
  isTestVorta: boolean;
  testVortaName: string;
}

/** A fresh store holds empty texts for what was never chosen. */
export function readEnvironmentChoice(): EnvironmentChoice {
  const stored = readLocalState(GET_ENVIRONMENT_PROPERTIES);
  return {
    countryCode: stored.countryCode ?? getLocalCountry().id,
    isCandidate: Boolean(stored.isCandidate),
    isTestVorta: Boolean(stored.isTestVorta),
    testVortaName: stored.testVortaName ?? '',
  };
}
