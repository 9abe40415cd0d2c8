/**
 * Everything the services know. It is plain JSON with records by id, so that a merge patch on
 * `/_control/state` can change or remove a single one.
 */
export interface Data {
  /** Milliseconds by which the data's clock is ahead of the machine's. */
  clockOffset: number;
  lastId: number;
  sso: SignOn;
  /** By e-mail. */
  accounts: Record<string, Account>;
  doctors: Record<string, Doctor>;
  colorSchemas: Record<string, ColorSchema>;
  schedules: Record<string, Schedule>;
  services: Record<string, Service>;
  patients: Record<string, Patient>;
  appointments: Record<string, Appointment>;
  blocks: Record<string, Block>;
  holidays: Record<string, Holiday>;
  reminders: Record<string, Reminder>;
  /** What the remote configuration service holds; all values are texts. */
  remoteConfig: Record<string, string>;
}

export interface SignOn {
  accessTokenSeconds: number;
  refreshTokenSeconds: number;
  clients: Record<string, string>;
  codes: Record<string, Grant & { challenge: string }>;
  /** What the web account's login QR code carries. */
  userCodes: Record<string, { email: string }>;
  accessTokens: Record<string, Grant>;
  refreshTokens: Record<string, Grant>;
}

export interface Grant {
  email: string;
  market: string;
  /** Local time; absent means never. */
  expires?: string;
}

export interface Account {
  id: number;
  email: string;
  password: string;
  userTypeId: number;
  userType: 'doctor' | 'medicalcenter' | 'secretary' | 'secretarymedicalcenter';
  name: string;
  firstName: string;
  lastName: string;
  clinicName: string;
  marketplaceId: number;
  /** The doctors it works for; its own for a doctor. */
  doctorIds: number[];
  settings: Record<string, unknown>;
  /** Fields of the profile that differ from the usual ones. */
  profile: Record<string, unknown>;
}

export interface Doctor {
  id: number;
  email: string;
  name: string;
  marketplaceId: number;
  specialityId: number;
  specialityName: string;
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

export interface Schedule {
  id: number;
  doctorId: number;
  name: string;
  displayName: string;
  address: string;
  postalCode: string;
  cityName: string;
  provinceName: string;
  phone: string;
  isVirtual: boolean;
  colorSchemaId: number;
  /** Minutes. */
  slotDuration: number;
  channels: number[];
  serviceIds: number[];
  facilityId: number;
  facilityName: string;
  medicalCenterId: number | null;
  medicalCenterName: string;
  week: WorkDay[];
  /** Fields of the full record that differ from the usual ones. */
  more: Record<string, unknown>;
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

export interface Service {
  id: number;
  name: string;
  duration: number;
  price: number;
  colorSchemaId: number;
}

export interface Patient {
  id: number;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  dateOfBirth: string;
}

export interface Appointment {
  id: number;
  scheduleId: number;
  patientId: number;
  serviceIds: number[];
  start: string;
  end: string;
  status: number;
  attendance: number;
  channel: number;
  comments: string;
  /** 0 is the practice. */
  scheduledBy: number;
  /** 1 is the marketplace. */
  eventTypeId: number;
  isPatientFirstTime: boolean;
  isPatientFirstAdminBooking: boolean;
  hasVoucher: boolean;
  hasIntegrationError: boolean;
  followUpDate: string | null;
}

export interface Block {
  id: number;
  doctorId: number;
  scheduleIds: number[];
  start: string;
  end: string;
  allDay: boolean;
  comments: string;
}

export interface Holiday {
  id: string;
  scheduleId: number;
  name: string;
  comments: string;
  start: string;
  end: string;
}

export interface Reminder {
  id: number;
  doctorId: number;
  start: string;
  title: string;
  description: string;
  patientId: number | null;
  allDay: boolean;
  done: boolean;
}
