/*
 * Lets a tester search the test environments and pick one by name. The list arrives already
 * filtered: typed text goes up through `onSearchChange`, and the matching environments come back
 * as a prop. A pick reports the name together with the locale of that environment, so that the two
 * can't drift apart.
 */
import { InputValue } from '@/components/inputs/InputValue';
import { Select } from '@/components/inputs/select/Select';
import { QvText } from '@/design-system/QvText';
import type { TestVorta } from '@/store/environment';

import type { EnvironmentChoice } from '../environmentChoice';
import { findTestVortaLocaleFromValue, renderTestVortaValue } from './useTestVorta';

interface TestVortaSelectProps {
  testVortaApplications: TestVorta[];
  onSearchChange: (text: string) => void;
  isLoadingTestVorta: boolean;
  /**
   * The name of the chosen environment, matched with the `name` field of the list's items.
   */
  value: string;
  onChange: (changes: Partial<EnvironmentChoice>) => void;
}

export function TestVortaSelect({
  testVortaApplications,
  onSearchChange,
  isLoadingTestVorta,
  value,
  onChange,
}: TestVortaSelectProps) {
  function choose(testVortaName: string) {
    onChange({
      isTestVorta: true,
      testVortaName,
      countryCode: findTestVortaLocaleFromValue(testVortaApplications, testVortaName),
    });
    // An empty search matches every environment, so the whole list is there again after a pick.
    onSearchChange('');
  }

  return (
    <Select
      label="Testing"
      data={testVortaApplications}
      value={value}
      itemValueField="name"
      labelExtractor={renderTestVortaValue}
      renderValue={(environment) => <InputValue>{renderTestVortaValue(environment)}</InputValue>}
      loading={isLoadingTestVorta}
      onSearchChange={onSearchChange}
      EmptySelectorListComponent={<NoResults />}
      onChange={choose}
    />
  );
}

/**
 * The text is a template literal, which keeps its line break; plain JSX text would fold it into a
 * space.
 */
const NoResults = () => (
  <QvText color="gray600" style={{ padding: 16 }}>
    {`There are no results for your research.
 Remeber that the list of testings displayed is filtered for CREATED and UPDATED status, check that your testing is in these status or try to close and open the app.`}
  </QvText>
);
