/*
 * Joins the form's services with what the schedule offers, and writes changes back to the form. In
 * each render the query's data become offered, the form's services become chosen, and available is
 * the difference. Each change of services goes through choose, so the form gets them with fresh
 * selectorIds and without duplicates. An effect fills an empty visit with a default service and
 * adapts the services of a new visit when the patient's insurance changes.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics';
import { getFailed } from '@/components/fetched/FailedPart';
import { useOnChange } from '@/core/effects';
import { useQuery } from '@/store';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { GET_SCHEDULE_SERVICES_FOR_EDITION } from '@/store/services/queries';

import { noVoucher } from '../noVoucher';
import { useAppointmentValues } from '../useAppointmentValues';
import {
  findDefault,
  findNext,
  getAvailable,
  hasOutlived,
  isProposed,
  type Offer,
  offerAgain,
  type ServiceChoice,
  toChoices,
} from './serviceChoices';

/**
 * Stands for a patient without insurance; getInsuranceId turns it into undefined, so the rest of
 * the code has a single value for "none".
 */
const NO_INSURANCE = -1;

/** An edited visit's patient tells it in another way until the whole record is there. */
function getInsuranceId(patient: AppointmentFormValues['patient']) {
  if (!patient) return undefined;
  const own = 'insuranceId' in patient ? patient.insuranceId : undefined;
  const nested = 'insurance' in patient ? patient.insurance?.id : undefined;
  const id = own ?? nested ?? NO_INSURANCE;
  return id === NO_INSURANCE ? undefined : id;
}

/** What the schedule offers to this patient, and what of it the visit consists of. */
export function useServices() {
  // An empty services list is a normal state here: it makes the effect below propose a service.
  const { scheduleId, isEditing, services, patient, voucher, write, propose } =
    useAppointmentValues('scheduleId', 'isEditing', 'services', 'patient', 'voucher');
  const usesInsurances = useUnleashFeatureToggle(
    UNLEASH_REGISTRY.ShowServiceScheduleSettingsByInsurance,
  );
  const insuranceId = getInsuranceId(patient);
  // The 0 only satisfies the type, as the query is skipped without a schedule. The insurance is a
  // variable only while the toggle is on.
  const query = useQuery(GET_SCHEDULE_SERVICES_FOR_EDITION, {
    variables: { scheduleId: scheduleId ?? 0, ...(usesInsurances && { insuranceId }) },
    skip: !scheduleId,
  });

  const { data, loading } = query;
  const offered = toChoices({ services: data?.services ?? [], usesInsurances });
  const chosen = toChoices({ services, usesInsurances, offered });
  const available = getAvailable(offered, chosen);

  // Going through toChoices again renews the selectorId after a change of duration and merges
  // equal rows: with 1-30 and 1-45 chosen, setting the second to 30 leaves one row.
  const choose = (next: readonly ServiceChoice[], change = write) =>
    change({ services: toChoices({ services: next, usesInsurances, offered }) });

  // The offer that the current services were chosen from. It is compared with the new one to tell
  // a proposal or a standard duration from the user's own.
  const lastOffer = useRef<Offer>({ offered, insuranceId });
  const ids = offered.map(({ selectorId }) => selectorId).join();
  // The key is a string because the lists are new arrays in each render.
  useOnChange(`${ids} ${insuranceId} ${chosen.length > 0}`, () => {
    const standard = findDefault(offered, insuranceId);
    // Nothing is on offer, for instance during loading. Leaving before lastOffer is updated keeps
    // the old insurance for the comparison once the new offer is there.
    if (!standard) return;
    const before = lastOffer.current;
    const now = { offered, insuranceId };
    lastOffer.current = now;
    // Chosen services stay in an edited visit, and also where only the offer has changed but not
    // the insurance.
    if (chosen.length > 0 && (isEditing || before.insuranceId === insuranceId)) return;
    // A mere proposal isn't carried over, so the new default replaces it. The same happens when
    // none of the chosen services is offered any more.
    const own = isProposed(chosen, before) ? [] : offerAgain(chosen, before, now);
    if (own.length > 0) choose(own);
    else choose([standard], propose);
  });

  function add() {
    const next = findNext(available, insuranceId);
    if (next) choose([...chosen, next]);
    trackEvent('bookingModal', 'clickAddServices');
  }

  function replace(index: number, selectorId: string) {
    const replacement = offered.find((service) => service.selectorId === selectorId);
    // The row's own service with a duration of the user's: it stays.
    if (!replacement) return;
    const next = chosen.map((service, position) => (position === index ? replacement : service));
    choose(next);
    // The visit's own voucher is cleared too, since VoucherField would otherwise keep offering it.
    if (hasOutlived(voucher, next)) write({ ...noVoucher, appointmentVoucher: null });
  }

  // Compares by reference, so changed must come from this render's chosen.
  const changeDuration = (changed: ServiceChoice, duration: number) =>
    choose(chosen.map((service) => (service === changed ? { ...service, duration } : service)));

  function remove(removed: ServiceChoice) {
    const next = chosen.filter((service) => service !== removed);
    choose(next);
    if (hasOutlived(voucher, next)) write(noVoucher);
  }

  return {
    chosen,
    available,
    isLoading: loading && !data,
    hasServices: chosen.length > 0 || offered.length > 0 || loading,
    failed: getFailed(query),
    add,
    replace,
    changeDuration,
    remove,
  };
}
