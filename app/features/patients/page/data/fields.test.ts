/*
 * Checks which data fields are shown for given values and market, and how a patient's record
 * becomes form texts and then a set of changes. The table test asks listShownFields through
 * isShown; the second test takes one patient through getFormValues and compares edited copies with
 * getChanges. The remote config is mocked with each toggle off, so a field that depends on one
 * must stay hidden.
 */
import { type DataValues, listShownFields, sections } from './fields';
import { getChanges, getFormValues } from './formValues';

jest.mock('@/core/remoteConfig', () => ({
  FB_REMOTE_CONFIG_REGISTRY: {},
  isFeatureToggleActive: () => false,
}));

/**
 * Looks through all four sections, so a row needs no section name; an id that no section holds
 * also gives false.
 */
const isShown = (id: string, values: DataValues, culture = 'es-ES') =>
  (['general', 'contact', 'address', 'complementary'] as const).some((section) =>
    listShownFields(section, values, culture).some((field) => field.id === id),
  );

test.each<[string, DataValues, string, boolean]>([
  ['insuranceId', { hasInsurance: true }, 'es-ES', true],
  // A form begins with texts.
  ['insuranceId', { hasInsurance: 'true' }, 'es-ES', true],
  ['insuranceCardNumber', { hasInsurance: '' }, 'es-ES', false],
  ['causeOfDeath', { patientStatus: 1 }, 'es-ES', true],
  ['causeOfDeath', { patientStatus: 2 }, 'es-ES', false],
  ['provinceId', {}, 'it-IT', true],
  ['provinceId', {}, 'pl-PL', false],
  ['hesCode', {}, 'tr-TR', true],
  ['hesCode', {}, 'es-ES', false],
  ['nationalHealthcareCardNumber', {}, 'pt-BR', true],
  ['subscribedCampaigns', {}, 'es-ES', false],
])('%s beside %j in %s: %s', (id, values, culture, expected) => {
  expect(isShown(id, values, culture)).toBe(expected);
});

test('a form sends what was changed, and keeps a stored 0 where it has a meaning', () => {
  const { fields } = sections.general;
  const patient = { firstName: 'Ana', gender: 0, documentType: 0, isDataPrivacyAccepted: false };
  const before = getFormValues(fields, patient);
  expect(before).toMatchObject({ gender: '0', documentType: '0', isDataPrivacyAccepted: '' });
  expect(getFormValues(sections.complementary.fields, { maritalStatus: 0 }).maritalStatus).toBe('');

  // Writing the same text again is no change, since values are compared and not the act of typing.
  expect(getChanges({ ...before, firstName: 'Ana' }, before)).toEqual({});
  // Each of these three fields began as '', and the strict comparison keeps false apart from it.
  const edited = { ...before, document: 'X1', hasInsurance: false, insuranceId: -1 };
  expect(getChanges(edited, before)).toEqual({
    document: 'X1',
    hasInsurance: false,
    insuranceId: -1,
  });
});
