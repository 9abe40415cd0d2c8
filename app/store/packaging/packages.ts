import type { SchedulePlaces } from '../schedules/types';
import type { AddressFeatures } from './queries';

/** The features that a doctor's package may include, as the package service names them. */
export const FEATURES = {
  ADVANCE_APPOINTMENT: 'saas:schedule.advance-appointment',
  EHR_WRITE: 'saas:patient.ehr.write',
  QV_VIDEO_TOOL: 'saas:schedule.telemedicine.qv-video',
} as const;

export type Feature = (typeof FEATURES)[keyof typeof FEATURES];
type Id = number | string | null | undefined;

interface Packages {
  addresses: AddressFeatures[];
  schedules: SchedulePlaces[];
  /** The id of the user's own account. */
  profileId?: number;
  /** Clinics without a package of their own are judged by what the doctor has anywhere. */
  isOwnerIgnored: boolean;
}

/** Answers whether the packages include a feature in a schedule, for a patient, or anywhere. */
export function createPackageTests({ addresses, schedules, profileId, isOwnerIgnored }: Packages) {
  const includes = ({ features }: AddressFeatures, feature: Feature) =>
    Boolean(features?.includes(feature));

  function hasFeatureBySchedule(feature: Feature, scheduleId: Id) {
    const schedule = schedules.find(({ saasScheduleId }) => saasScheduleId === scheduleId);
    const addressId = schedule?.mpKelvoraDoctorAddressId;
    return addresses.some(
      (address) => address.addressId === addressId && includes(address, feature),
    );
  }

  const hasFeatureForAtLeastOneSchedule = (feature: Feature) =>
    addresses.some((address) => includes(address, feature));

  /** The owner is the doctor or the clinic to whom the patient belongs. */
  function getScheduleIdFromPatientOwnerId(ownerId: Id) {
    if (!ownerId) return undefined;
    const clinicId = ownerId === profileId ? null : ownerId;
    return schedules.find(({ medicalCenterId }) => medicalCenterId === clinicId)?.saasScheduleId;
  }

  function hasFeatureByPatientOwnerId(feature: Feature, ownerId: Id) {
    if (isOwnerIgnored) return hasFeatureForAtLeastOneSchedule(feature);
    const scheduleId = getScheduleIdFromPatientOwnerId(ownerId);
    return !scheduleId || hasFeatureBySchedule(feature, scheduleId);
  }

  return { hasFeatureBySchedule, hasFeatureByPatientOwnerId, hasFeatureForAtLeastOneSchedule };
}
