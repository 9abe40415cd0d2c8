/*
 * Loads the active test environments when the choice turns to them, and filters them by the search
 * text. A finished load also reports a new choice, with the first environment and its locale, so
 * the caller's values change without a further press.
 */
import { useState } from 'react';

import { useOnChange } from '@/core/effects';
import { error, messageOf } from '@/core/logger';
import { getTestVortaNuvoApiActiveValues, type TestVorta } from '@/store/environment';

import type { EnvironmentChoice } from '../environmentChoice';

export type OnChangeUrl = (choice: EnvironmentChoice) => void;

export const renderTestVortaValue = ({ name, parameters }: TestVorta) =>
  `${name} (${parameters.locale})`;

/**
 * Gives the empty text for a name that isn't in the list; of equal names, the first counts.
 */
export const findTestVortaLocaleFromValue = (environments: TestVorta[], name: string) =>
  environments.find((environment) => environment.name === name)?.parameters.locale ?? '';

const matches = ({ name }: TestVorta, search: string) =>
  name.toLowerCase().includes(search.toLowerCase());

/** The live list of test environments; switching to them selects the first. */
export function useTestVorta(onChangeUrl: OnChangeUrl, values: EnvironmentChoice) {
  const [environments, setEnvironments] = useState<TestVorta[]>([]);
  const [search, onSearchChange] = useState('');
  // True from the start, so an empty list counts as loading until the first answer or failure.
  const [isLoadingTestVorta, setIsLoading] = useState(true);
  const { isTestVorta } = values;

  async function load() {
    try {
      const active = await getTestVortaNuvoApiActiveValues();
      setEnvironments(active);
      const [first] = active;
      // An empty answer still reports a choice, with an empty name and country.
      onChangeUrl({
        ...values,
        isTestVorta: true,
        countryCode: first?.parameters.locale ?? '',
        testVortaName: first?.name ?? '',
      });
    } catch (failure) {
      // After a failure the list and the choice stay as they were; only a toast tells of it.
      error({ message: messageOf(failure), asToast: true });
    }
    setIsLoading(false);
  }

  // Turning to production loads nothing and keeps the list.
  useOnChange(isTestVorta, () => {
    if (isTestVorta) load();
  });

  return {
    testVortaApplications: environments.filter((environment) => matches(environment, search)),
    onSearchChange,
    isLoadingTestVorta,
  };
}
