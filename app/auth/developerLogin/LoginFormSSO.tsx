/*
 * Shows the chosen environment and reports each change to the caller as a complete new choice.
 * Test environments come from `useTestVorta`, which loads and filters them, and are picked by
 * name. Production is described by a country and by candidate or release instead. The form has no
 * copy of the choice, so what it shows follows `formValues` alone.
 */
import { StyleSheet, View } from 'react-native';

import { InputValue } from '@/components/inputs/InputValue';
import { Select } from '@/components/inputs/select/Select';
import { loc } from '@/core/localisation';
import { countries, type MarketKey } from '@/core/markets';
import { RadioField } from '@/design-system/choices/RadioField';
import { palette } from '@/design-system/palette';

import type { EnvironmentChoice } from '../environmentChoice';
import { TestVortaSelect } from './TestVortaSelect';
import { type OnChangeUrl, useTestVorta } from './useTestVorta';

/**
 * Used where no country can be taken over: when the list of test environments is still empty, or
 * when production is chosen while the country code is empty.
 */
const DEFAULT_MARKET = 'es';

interface LoginFormProps {
  onChangeUrl: OnChangeUrl;
  formValues: EnvironmentChoice;
}

/** Lets testers choose the environment that the next login and every request go to. */
export function LoginFormSSO({ onChangeUrl, formValues }: LoginFormProps) {
  // Called for production too, so the loaded list and the search text outlast a switch away from
  // the test environments.
  const testVorta = useTestVorta(onChangeUrl, formValues);
  const { countryCode, isCandidate, isTestVorta } = formValues;
  // Changes are laid over the values of this render. Fields that belong together must go in one
  // call, since a second call would start from the same old values and undo the first.
  const change = (changes: Partial<EnvironmentChoice>) =>
    onChangeUrl({ ...formValues, ...changes });

  function chooseTestVorta() {
    // On the first switch the list is still empty, so the choice becomes 'es' with an empty name.
    // Once loading ends, the hook reports the first environment with its own locale.
    const [first] = testVorta.testVortaApplications;
    change({
      isTestVorta: true,
      countryCode: first?.parameters.locale ?? DEFAULT_MARKET,
      testVortaName: first?.name ?? '',
    });
  }

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <Option label="TestVorta" isChecked={isTestVorta} onChange={chooseTestVorta} />
        <Option
          label="Production"
          isChecked={!isTestVorta}
          onChange={() =>
            change({ isTestVorta: false, countryCode: countryCode || DEFAULT_MARKET })
          }
        />
      </View>
      {isTestVorta ? (
        <TestVortaSelect {...testVorta} value={formValues.testVortaName} onChange={change} />
      ) : (
        <>
          <Select
            label={loc.t('mobile_login_main_screen_country')}
            data={Object.values(countries)}
            value={countryCode as MarketKey}
            labelExtractor={({ nameKey }) => loc.t(nameKey)}
            renderValue={({ nameKey }) => <InputValue>{loc.t(nameKey)}</InputValue>}
            onChange={(id) => change({ countryCode: id })}
          />
          <View style={styles.row}>
            <Option
              label="Candidate"
              isChecked={isCandidate}
              onChange={() => change({ isCandidate: !isCandidate })}
            />
            <Option
              label="Release"
              isChecked={!isCandidate}
              onChange={() => change({ isCandidate: !isCandidate })}
            />
          </View>
        </>
      )}
    </View>
  );
}

interface OptionProps {
  label: string;
  isChecked: boolean;
  onChange: () => void;
}

/**
 * Both options of a row have `flex: 1` and so share its width equally.
 */
const Option = (props: OptionProps) => (
  <View style={styles.option}>
    <RadioField {...props} hasLeadingRadio />
  </View>
);

const styles = StyleSheet.create({
  panel: { padding: 16, gap: 8, borderRadius: 4, backgroundColor: palette.gray100 },
  row: { flexDirection: 'row' },
  option: { flex: 1 },
});
