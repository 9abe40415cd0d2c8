/*
 * Checks the rules by which services become choices and by which a choice survives a change of
 * patient or service. The helpers build small services and turn them into choices with toChoices,
 * as the form does, so the selectorIds are real ones. Insurances are off unless a test turns them
 * on, which adds the insurance to each selectorId.
 */
import type { BookableService } from '@/store/services/types';

import {
  findDefault,
  getAvailable,
  hasOutlived,
  isProposed,
  offerAgain,
  toChoices,
} from './serviceChoices';

/**
 * The cast lets a test name just the fields that matter to it; more comes last and so overrides
 * the defaults.
 */
const service = (id: number, duration: number, more: Partial<BookableService> = {}) =>
  ({ id, name: `Service ${id}`, duration, price: 50, ...more }) as BookableService;

const choices = (services: BookableService[], usesInsurances = false) =>
  toChoices({ services, usesInsurances });
const ids = (list: readonly { selectorId: string }[]) => list.map(({ selectorId }) => selectorId);

// The second 1-30 is dropped as a duplicate. A chosen 1-45 equals neither offered id, so service 1
// with 30 minutes can still be added beside it.
test('a service with another duration is another choice; two that are the same are one', () => {
  const offered = choices([service(1, 30), service(1, 30), service(2, 20)]);
  expect(ids(offered)).toEqual(['1-30', '2-20']);
  expect(ids(getAvailable(offered, choices([service(1, 45)])))).toEqual(['1-30', '2-20']);
});

// Both sides get the selectorId 1-30-7, which is how the nameless loaded service finds its offered
// twin. Title and badge come from the twin, while the price stays 35 and not the offered 50.
test("a loaded visit takes its insurance's name from the schedule, and keeps its own price", () => {
  const insured = { insuranceId: 7, selfPayer: false };
  const offered = choices([service(1, 30, { ...insured, insuranceName: 'Mutua' })], true);
  const [chosen] = toChoices({
    services: [{ ...insured, id: 1, duration: 30, price: 35 }],
    usesInsurances: true,
    offered,
  });
  expect(chosen).toMatchObject({ title: 'Service 1', price: 35, badges: [{ name: 'Mutua' }] });
});

// The order of precedence: default of the insurance, any default, one of the insurance, the first.
// In the last row the service has null and the patient undefined, which must not count as a match.
test.each([
  [
    'the default of the insurance',
    7,
    [{}, { isDefault: true }, { isDefault: true, insuranceId: 7 }],
    3,
  ],
  ['the default', 7, [{ insuranceId: 7 }, { isDefault: true }], 2],
  ['one of the insurance', 7, [{}, { insuranceId: 7 }], 2],
  ['the first; no insurance matches none', undefined, [{}, { insuranceId: null }], 1],
])('a visit starts with %s', (_, insuranceId, kinds, expected) => {
  const offered = choices(kinds.map((kind, index) => service(index + 1, 30, kind)));
  expect(findDefault(offered, insuranceId)?.id).toBe(expected);
});

/**
 * Service 1 is the default here, so a chosen service 2 counts as the user's own choice and not as
 * the form's proposal.
 */
const privately = [service(1, 30, { isDefault: true }), service(2, 45)];
const insured = service(2, 20, { insuranceId: 7 });

// Columns are the duration chosen before, the next offer, and the expected id, duration and
// insurance. With 45, which was on offer before, the insured 20 minutes take over. With 60, which
// was not, the user's duration stays and only the terms change.
test.each([
  ['on the terms of the insurance', 45, [...privately, insured], [2, 20, 7]],
  ['as it is where the insurance has none', 45, privately, [2, 45, undefined]],
  ['in the chosen one of two lengths', 45, [service(2, 20), ...privately], [2, 45, undefined]],
  ['without the terms of another insurance', 45, [{ ...insured, insuranceId: 3 }], undefined],
  ['with a duration of the user', 60, [...privately, insured], [2, 60, 7]],
  ['unless the patient is not offered it', 45, [service(1, 30)], undefined],
])('a chosen service outlives a change of the patient, %s', (_, duration, next, expected) => {
  const before = { offered: choices(privately, true) };
  const chosen = choices([service(2, duration)], true);
  expect(isProposed(chosen, before)).toBe(false);
  const now = { offered: choices(next, true), insuranceId: 7 };
  const [own] = offerAgain(chosen, before, now);
  expect(own && [own.id, own.duration, own.insuranceId]).toEqual(expected);
});

test('the service that the form has proposed gives way to the next proposal', () => {
  const offered = choices(privately, true);
  expect(isProposed(offered.slice(0, 1), { offered })).toBe(true);
});

// The last line is the case without a voucher: there is nothing to clear, even though no service
// is left.
test('a voucher goes with its service', () => {
  expect(hasOutlived({ serviceId: 1 }, [{ id: 2 }])).toBe(true);
  expect(hasOutlived({ serviceId: 2 }, [{ id: 2 }])).toBe(false);
  expect(hasOutlived(null, [])).toBe(false);
});
