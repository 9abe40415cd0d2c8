/*
 * Checks what decides whether a user may see or do something: user type, commercial plan, package,
 * add-on, profile and payment account. The first tests call plain functions with tables of cases;
 * the later ones render hooks against one store, started before them all and stopped at the end.
 * Those set the server's state or answers through `store.control` before they render, then wait
 * for the hook to settle. Where requests matter, `takeRequests` tells which ones were sent.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  isUserTypePermissionGranted,
  PERMISSION__VIEW_MEDICAL_BACKGROUND,
  USER_TYPES,
} from '@/core/permissions';

import { initRemoteConfig } from '@/core/remoteConfig';

import { EXTRA_FEATURES, useCheckFeatureActivation } from './extraFeatures';
import { useFacilityPermissions } from './facility/useFacilityPermissions';
import { UPDATE_HOST } from './general/mutations';
import { FEATURES, usePackaging } from './packaging';
import { createPackageTests } from './packaging/packages';
import { usePaymentsAccess } from './payments/usePaymentsAccess';
import { startStore } from './testing/startStore';
import { getCommercialTypeAccesses } from './user/commercialType';
import { useProfileAccesses } from './user/useProfileAccesses';

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
});
afterAll(() => store.stop());

// "doctors" must not pass for "doctor", so a match by prefix would fail here; a missing user type
// is refused too.
test.each([
  [PERMISSION__VIEW_MEDICAL_BACKGROUND, 'medicalcenter', true],
  [PERMISSION__VIEW_MEDICAL_BACKGROUND, 'secretarymedicalcenter', false],
  [USER_TYPES.DOCTOR, 'doctor', true],
  [USER_TYPES.DOCTOR, 'doctors', false],
  [USER_TYPES.DOCTOR, undefined, false],
])('%j grants %s: %s', (allowed, userType, isGranted) => {
  expect(isUserTypePermissionGranted(allowed, userType)).toBe(isGranted);
});

// The three accesses are compared by position, so the order of the returned keys counts. With
// prices off even promo has them all; with prices on promo loses all three and plus only the last,
// while no plan at all loses none.
test.each([
  ['promo', false, [true, true, true]],
  ['promo', true, [false, false, false]],
  ['plus', true, [true, true, false]],
  ['vip', true, [true, true, true]],
  [null, true, [true, true, true]],
])('a %s plan, prices on: %s', (plan, isPricingActive, expected) => {
  expect(Object.values(getCommercialTypeAccesses(plan, isPricingActive))).toEqual(expected);
});

test('packages decide by schedule, and for a patient by the schedule of its owner', () => {
  const place = { mpKelvoraDoctorId: 1, mpKelvoraClinicFacilityId: 1, mpKelvoraClinicAddressId: 1 };
  // Schedule 7 belongs to address 55, which has EHR_WRITE; schedule 8 to address 56, which lists
  // no features. Schedule 9 doesn't exist and has to give false rather than throw.
  const packages = {
    addresses: [{ addressId: 55, features: [FEATURES.EHR_WRITE] }, { addressId: 56 }],
    schedules: [
      { ...place, saasScheduleId: 7, mpKelvoraDoctorAddressId: 55, medicalCenterId: null },
      { ...place, saasScheduleId: 8, mpKelvoraDoctorAddressId: 56, medicalCenterId: 900 },
    ],
    profileId: 101,
  };
  const strict = createPackageTests({ ...packages, isOwnerIgnored: false });
  const { EHR_WRITE, ADVANCE_APPOINTMENT } = FEATURES;
  expect([7, 8, 9].map((id) => strict.hasFeatureBySchedule(EHR_WRITE, id))).toEqual([
    true,
    false,
    false,
  ]);
  expect(strict.hasFeatureBySchedule(ADVANCE_APPOINTMENT, 7)).toBe(false);
  // The doctor's own patient, a clinic's, and one of a clinic without a schedule here.
  const owners = [101, 900, 901];
  // Owner 101 is the profile itself and is granted. Owner 900 is the medical center of schedule 8,
  // whose address lacks the feature, so it is refused. Owner 901 matches no schedule, and nothing
  // here restricts it.
  expect(owners.map((id) => strict.hasFeatureByPatientOwnerId(EHR_WRITE, id))).toEqual([
    true,
    false,
    true,
  ]);
  // With the owner ignored, clinic 900 is granted as well, though its schedule still lacks the
  // feature.
  const free = createPackageTests({ ...packages, isOwnerIgnored: true });
  expect(owners.map((id) => free.hasFeatureByPatientOwnerId(EHR_WRITE, id))).toEqual([
    true,
    true,
    true,
  ]);
});

test('nothing is asked of the package service while packages are off', async () => {
  await store.control('state', { features: { TierPricingUsePackageApp: false } }, 'PATCH');
  const { result } = await renderHook(() => usePackaging());
  await act(store.settle);
  expect(result.current.isPackagingEnabled).toBe(false);
  // Compared as a set: the toggles may be asked for more than once, but they must be asked for,
  // and nothing else may be.
  const paths = (await store.takeRequests()).map(({ path }) => path);
  expect(new Set(paths)).toEqual(new Set(['/api/unleash/features']));
});

test('an add-on counts once it is activated', async () => {
  const { result } = await renderHook(() => useCheckFeatureActivation());
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const { activationStatus } = result.current;
  // Each add-on has to have an entry, in the order of EXTRA_FEATURES, whether it is activated or
  // not.
  expect(Object.keys(activationStatus)).toEqual(Object.values(EXTRA_FEATURES));
  expect(activationStatus[EXTRA_FEATURES.AI_ASSISTANT]).toBe(true);
});

test('a scope is closed while the profile loads, and then as the server says', async () => {
  // Only access 1 is disabled, which closes messages. Patients isn't listed and ends up open, so
  // its false before the answer comes from loading alone.
  const body = { id: 101, userAccesses: [{ accessId: 1, enabled: false }] };
  await store.control('answers', { path: '/api/profile', body });
  const { result } = await renderHook(() => useProfileAccesses());
  expect(result.current).toMatchObject({ hasAccessToPatients: false, loading: true });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject({ hasAccessToMessages: false, hasAccessToPatients: true });
});

const FLOW = 'marketplacePaymentAccountMobileFlow';
const CAN_ONBOARD = 'marketplacePaymentAccountCanOnboard';

// An onboarded account needs the company type to be configured, and an explicit null for
// CAN_ONBOARD takes that away. One not yet onboarded can be opened when CAN_ONBOARD is true, but
// not with the toggles off.
test.each([
  [{ accountType: 'company', [FLOW]: ['account_onboarded'] }, true, 'canConfigurePayments'],
  [{ [FLOW]: ['account_onboarded'] }, true, undefined],
  [{ accountType: 'company', [FLOW]: ['account_onboarded'], [CAN_ONBOARD]: null }, true, undefined],
  [{ [FLOW]: ['account_not_onboarded'], [CAN_ONBOARD]: true }, true, 'canOpenAccount'],
  [{ [FLOW]: ['account_not_onboarded'], [CAN_ONBOARD]: true }, false, undefined],
])('payments by %j, toggles on: %s', async (body, areTogglesOn, access) => {
  const remoteConfig = { hasUnleashFeatureTogglesEnabled: String(areTogglesOn) };
  await store.control('state', { remoteConfig }, 'PATCH');
  await initRemoteConfig(0);
  // The cases share one client, so a payment profile cached by an earlier case could otherwise
  // answer for this one.
  await store.client.clearStore();
  await store.control('answers', { path: '/api/payments/profile', body });
  const { result } = await renderHook(() => usePaymentsAccess());
  await act(store.settle);
  // The answer is set aside because it is no access, yet would count as one in the search for the
  // first truthy value.
  const { answer: _answer, ...accesses } = result.current;
  const given = Object.entries(accesses).find(([, isGiven]) => isGiven)?.[0];
  expect(given).toBe(access);
});

test('only in a clinic does the marketplace decide who manages reviews', async () => {
  await store.signIn('clinic@example.com');
  // Drops what signing in has sent, so that the empty list expected below speaks of the hooks
  // alone.
  await store.takeRequests();
  expect(
    (await renderHook(() => useFacilityPermissions({ userTypeId: 1 }))).result.current,
  ).toEqual({
    hasPermissions: true,
  });
  // The user type comes as text here and as a number above. Type 3 stays without permission, and
  // nothing is asked, until the host is known.
  const { result } = await renderHook(() => useFacilityPermissions({ userTypeId: '3' }));
  expect(result.current.hasPermissions).toBe(false);
  expect(await store.takeRequests()).toEqual([]);

  const variables = { kelvoraDoctorId: '90900', userType: 3 };
  await act(async () => {
    await store.client.mutate({ mutation: UPDATE_HOST, variables });
  });
  // The hook is still mounted from before the mutation, so it has to notice the new host by
  // itself.
  await waitFor(() => expect(result.current.hasPermissions).toBe(true));
});
