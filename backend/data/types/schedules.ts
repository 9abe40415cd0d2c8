export interface Schedule {
  id: number;
  doctorId: number;
  medicalCenterId: number | null;
  medicalCenterName: string;
  facilityId: number;
  facilityName: string;
  colorSchemaId: number;
  /** Minutes. */
  slotDuration: number;
  serviceIds: number[];
  /** Those that an online visit may choose from. */
  channels: number[];
  /** What patients read about a channel. */
  channelInstructions: Record<string, string>;
  isVirtual: boolean;
  week: WorkDay[];
  boundaries: { minHoursAppointment: number; maxDaysAppointment: number };
  payments: {
    isBundled: boolean;
    canActivatePayments: boolean;
    /** Who pays upfront when the practice books: 0 nobody, 1 new, 2 known, 3 all patients. */
    upfront: number;
  };
  /** What a change of the schedule may change. */
  details: ScheduleDetails;
}

export interface ScheduleDetails {
  name: string;
  displayName: string;
  address: string;
  postalCode: string;
  cityId: number | null;
  cityName: string;
  provinceId: number | null;
  provinceName: string;
  phone: string;
  email: string;
  active: boolean;
  canActivate: boolean;
  isSubscriptionActive: boolean;
  showCanActivateContactSupportMessage: boolean;
  isOnlinePaymentEnabled: boolean;
  notifyAdvanceAppointment: boolean;
  notifyPatients: boolean;
  notifyPatientsAdminBookings: boolean;
  notifyPatientsOnlineBooking: boolean;
  notifyPatientsReview: boolean;
}

export interface WorkDay {
  /** 0 is Sunday. */
  dayOfWeek: number;
  workPeriodItems: WorkPeriod[];
}

export interface WorkPeriod {
  id: number;
  start: string;
  end: string;
  nextDay: boolean;
  periodicity: number;
  exceptionDate: string | null;
  services: number[];
}

/** Hours of a single day, which take the place of the weekday's. */
export interface Exception {
  id: number;
  scheduleId: number;
  /** "YYYY-MM-DD". */
  date: string;
  start: string;
  end: string;
  services: number[];
}

export interface Service {
  id: number;
  name: string;
  duration: number;
  price: number;
  colorSchemaId: number;
  /** By insurance, where it differs for insured patients. */
  insured?: Record<string, { duration: number; price: number }>;
}

export interface ColorSchema {
  id: number;
  name: string;
  baseColor: string;
  textColor: string;
  eventColor: string;
  iconColor: string;
  backgroundColor: string;
  hoverEventColor: string;
}
