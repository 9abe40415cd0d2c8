import { QvSpinner, QvSpinnerSizes } from '@/components/QvSpinner';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { QvText } from '@/design-system/QvText';
import { SelectField } from '@/design-system/select/SelectField';
import type { TestVorta } from '@/store/environment';

import type { EnvironmentChoice } from '../environmentChoice';
import { findTestVortaLocaleFromValue, renderTestVortaValue } from './useTestVorta';

const NO_RESULTS = `There are no results for your research.
 Remeber that the list of testings displayed is filtered for CREATED and UPDATED status, check that your testing is in these status or try to close and open the app.`;

interface TestVortaSelectProps {
  testVortaApplications: TestVorta[];
  onSearchChange: (text: string) => void;
  isLoadingTestVorta: boolean;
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
  if (isLoadingTestVorta) return <QvSpinner full={false} size={QvSpinnerSizes.md} />;

  const choose = (testVortaName: string) =>
    onChange({
      isTestVorta: true,
      testVortaName,
      countryCode: findTestVortaLocaleFromValue(testVortaApplications, testVortaName),
    });

  return (
    <>
      <QvInputField
        label="Search your testvorta env..."
        onChangeText={onSearchChange}
        autoCapitalize="none"
        testID="search-box-text"
      />
      {testVortaApplications.length > 0 ? (
        <SelectField
          label="Testing"
          options={testVortaApplications}
          value={value}
          valueExtractor={({ name }) => name}
          labelExtractor={renderTestVortaValue}
          onChange={choose}
        />
      ) : (
        <QvText color="gray600">{NO_RESULTS}</QvText>
      )}
    </>
  );
}
