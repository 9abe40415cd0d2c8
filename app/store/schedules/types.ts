import type { ColorSchema } from '../colorSchemas/queries';
import type { Nullable } from '../nullable';

/** What every reading of a schedule tells: one calendar of a doctor, in a place or online. */
interface ScheduleBase
  extends Nullable<{
    name: string;
    displayName: string;
    address: string;
    isVirtual: boolean;
    userId: number;
    /** Empty for a doctor's own schedule. */
    medicalCenterId: number;
  }> {
  id: number;
}

type NotificationDefaults = Nullable<{
  notifyAdvanceAppointment: boolean;
  notifyPatients: boolean;
  notifyPatientsAdminBookings: boolean;
  notifyPatientsOnlineBooking: boolean;
  notifyPatientsReview: boolean;
}>;

type ScheduleColor = Pick<ColorSchema, 'id' | 'baseColor'>;

export interface Schedule
  extends ScheduleBase,
    NotificationDefaults,
    Nullable<{
      guiColor: string;
      facilityId: number;
      facilityName: string;
      medicalCenterName: string;
      centreWithMultipleFacilities: boolean;
      defaultSlotDuration: number;
      hasWaitingRoom: boolean;
      owner: unknown;
      patientsNotificationType: number;
      permissionLevel: number;
      scheduleType: number;
      specialityName: string;
      colorSchemas: ColorSchema;
      serviceSchedules: Nullable<{
        kelvoraServiceDictionaryId: number;
        duration: number;
        isDefault: boolean;
        serviceId: number;
        serviceName: string;
      }>[];
    }> {}

export interface ScheduleListItem
  extends ScheduleBase,
    NotificationDefaults,
    Nullable<{
      active: boolean;
      guiColor: string;
      facilityId: number;
      facilityName: string;
      channels: number[];
      colorSchemas: ScheduleColor;
    }> {}

export interface ScheduleDetails
  extends ScheduleBase,
    Nullable<{
      active: boolean;
      facilityId: number;
      channels: number[];
      notifyAdvanceAppointment: boolean;
      cityId: number;
      cityName: string;
      provinceId: number;
      provinceName: string;
      postalCode: string;
      phone: string;
      email: string;
      doctorId: number;
      isOnlinePaymentEnabled: boolean;
      medicalCenterName: string;
      canActivate: boolean;
      isSubscriptionActive: boolean;
      /** Online booking can only be switched on by the support team. */
      showCanActivateContactSupportMessage: boolean;
      insurances: unknown;
      colorSchemas: ColorSchema & { isVirtual: boolean | null };
    }> {}

export interface ScheduleForBooking
  extends Omit<ScheduleBase, 'medicalCenterId'>,
    Omit<NotificationDefaults, 'notifyPatientsOnlineBooking'>,
    Nullable<{
      globalId: string;
      userFullName: string;
      scheduleType: number;
      facilityId: number;
      facilityName: string;
      patientsNotificationType: number;
      suggestNextBookingOnline: boolean;
      colorSchemaId: number;
      channels: number[];
      readOnly: boolean;
      active: boolean;
      kind: unknown;
      isOnlinePaymentEnabled: boolean;
      ninRequirement: unknown;
      isOwner: boolean;
      /** 0 for nobody, 1 new patients, 2 known ones, 3 all. */
      upfrontPaymentsMandatoryForAdminBookings: number;
    }> {}

/** The marketplace's doctor, address and clinic for which a schedule stands. */
export interface SchedulePlaces
  extends Nullable<{
    mpKelvoraDoctorId: number;
    mpKelvoraDoctorAddressId: number;
    mpKelvoraClinicFacilityId: number;
    mpKelvoraClinicAddressId: number;
    medicalCenterId: number;
  }> {
  saasScheduleId: number;
}

export interface AvailabilityBoundaries {
  /** Hours between now and the first slot that patients may book. */
  minHoursAppointment: number | null;
  /** Days until the last such slot. */
  maxDaysAppointment: number | null;
}
