import { loc } from '@/core/localisation';
import type { ColorPairing } from '@/design-system/colorVariants';
import type { BookedService } from '@/store/appointments/requestTypes';
import type { BookableService } from '@/store/services/types';

/** A service with one of its durations: chosen for the visit, or offered by the schedule. */
export interface ServiceChoice extends BookedService {
  /** Tells choices apart. */
  selectorId: string;
  title: string;
  subtitle: string;
  badges: { name: string; color: ColorPairing }[];
  isDefault?: boolean | null;
}

type AnyService = (BookableService | BookedService) & { insuranceName?: string | null };

export const getMinutesText = (minutes: number) => `${minutes} ${loc.t('minutes_short')}`;

/** With insurances on, the same service stands once for each of them and once for who pays alone. */
function toChoice(service: AnyService, usesInsurances: boolean): ServiceChoice {
  const { id, name, insuranceId, insuranceName, selfPayer } = service;
  const duration = service.duration ?? 0;
  const parts = [id, duration];
  const badges: ServiceChoice['badges'] = [];
  if (usesInsurances) {
    parts.push(insuranceId ?? 0);
    if (insuranceName) badges.push({ name: insuranceName, color: 'turquoise' });
    if (selfPayer) badges.push({ name: '€', color: 'blue' });
  }
  return {
    ...service,
    duration,
    selectorId: parts.join('-') + (usesInsurances && selfPayer ? '-selfPayer' : ''),
    title: name ?? '',
    subtitle: getMinutesText(duration),
    badges,
  };
}

interface ChoicesInput {
  services: readonly AnyService[];
  usesInsurances: boolean;
  /** What the schedule offers: a loaded visit takes the names of its insurances from there. */
  offered?: readonly ServiceChoice[];
}

/** Of services that can't be told apart only the first stays. */
export function toChoices({ services, usesInsurances, offered = [] }: ChoicesInput) {
  const choices = new Map<string, ServiceChoice>();
  for (const service of services) {
    const choice = toChoice(service, usesInsurances);
    const known = offered.find(({ selectorId }) => selectorId === choice.selectorId);
    const { duration, price, subtitle, selectorId } = choice;
    if (choices.has(selectorId)) continue;
    const isNamed = !usesInsurances || service.insuranceName || !known;
    choices.set(selectorId, isNamed ? choice : { ...known, duration, price, subtitle });
  }
  return [...choices.values()];
}

export const getAvailable = (offered: readonly ServiceChoice[], chosen: readonly ServiceChoice[]) =>
  offered.filter(({ selectorId }) => !chosen.some((each) => each.selectorId === selectorId));

/** No insurance matches no service by its insurance. */
export function findDefault(offered: readonly ServiceChoice[], insuranceId?: number) {
  const isInsured = (service: ServiceChoice) =>
    insuranceId !== undefined && service.insuranceId === insuranceId;
  return (
    offered.find((service) => service.isDefault && isInsured(service)) ??
    offered.find((service) => service.isDefault) ??
    offered.find(isInsured) ??
    offered[0]
  );
}

export const findNext = (available: readonly ServiceChoice[], insuranceId?: number) =>
  available.find((service) => insuranceId !== undefined && service.insuranceId === insuranceId) ??
  available[0];

/** What a schedule offers to a patient. */
export interface Offer {
  offered: readonly ServiceChoice[];
  insuranceId?: number;
}

/** Whether the form has chosen the services by itself. */
export function isProposed(chosen: readonly ServiceChoice[], { offered, insuranceId }: Offer) {
  const standard = findDefault(offered, insuranceId);
  return chosen.length === 1 && chosen[0]?.selectorId === standard?.selectorId;
}

/** The same services as another patient gets them. A duration that the user has chosen stays. */
export const offerAgain = (chosen: readonly ServiceChoice[], before: Offer, now: Offer) =>
  chosen.flatMap((service) => {
    const listOffers = (insurance?: number) =>
      now.offered.filter(
        ({ id, insuranceId }) => id === service.id && (insuranceId || undefined) === insurance,
      );
    const onInsurance = listOffers(now.insuranceId);
    const offers = onInsurance.length > 0 ? onInsurance : listOffers();
    const offer = offers.find(({ duration }) => duration === service.duration) ?? offers[0];
    if (!offer) return [];
    const isAsOffered = before.offered.some(({ selectorId }) => selectorId === service.selectorId);
    return isAsOffered ? offer : { ...offer, duration: service.duration };
  });

/** A voucher pays for one service: without that it has to go. */
export const hasOutlived = (
  voucher: { serviceId: number | null } | null | undefined,
  services: readonly { id: number }[],
) => Boolean(voucher) && !services.some(({ id }) => id === voucher?.serviceId);

const STEP = 5;
const LONGEST = 180;

export const listDurations = () =>
  Array.from({ length: LONGEST / STEP }, (_, index) => {
    const id = (index + 1) * STEP;
    return { id, name: getMinutesText(id) };
  });
