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
  exceptions: Record<string, Exception>;
  services: Record<string, Service>;
  insurances: Record<string, Insurance>;
  patients: Record<string, Patient>;
  files: Record<string, PatientFile>;
  appointments: Record<string, Appointment>;
  checkIns: Record<string, CheckIn>;
  blocks: Record<string, Block>;
  holidays: Record<string, Holiday>;
  reminders: Record<string, Reminder>;
  /** Push registrations by device token. */
  devices: Record<string, Device>;
  feedback: string[];
  /** Pictures that a quick-assistance link's token let in. */
  uploads: Upload[];
  uploadTokens: Record<string, { email: string }>;
  /** Conversations by patient. */
  chats: Record<string, Chat>;
  unreadAlerts: number;
  /** Feature toggles; one that isn't listed is off. */
  features: Record<string, boolean>;
  extraFeatures: Record<string, ExtraFeature>;
  /** What the remote configuration service holds; all values are texts. */
  remoteConfig: Record<string, string>;
}

export interface SignOn {
  accessTokenSeconds: number;
  refreshTokenSeconds: number;
  /** Secret by client id. */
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
  /** Absent means never. */
  expires?: string;
}

export interface Account {
  id: number;
  email: string;
  password: string;
  /** 1 a doctor, 3 a medical centre, 4 a secretary, 6 a centre's secretary. */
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
  notifications: Record<string, unknown>;
  payments: Record<string, unknown>;
  wrapped: Record<string, unknown> | null;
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
  isVirtual: boolean;
  week: WorkDay[];
  boundaries: { minHoursAppointment: number; maxDaysAppointment: number };
  payments: { isBundled: boolean; canActivatePayments: boolean };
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
}

export interface Insurance {
  id: number;
  name: string;
}

interface MedicalNote {
  id: number;
  description: string;
}

export interface Patient {
  id: number;
  /** The doctor or the medical centre whose patient it is. */
  ownerId: number;
  facilityId: number | null;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  alternatePhone: string;
  notifyAlternatePhone: boolean;
  dateOfBirth: string | null;
  gender: number | null;
  documentType: number | null;
  document: string;
  referenceId: string;
  hasInsurance: boolean;
  insuranceId: number | null;
  insuranceCardNumber: string;
  nationalHealthcareCardNumber: string;
  street: string;
  streetNumber: string;
  postalCode: string;
  neighborhood: string;
  city: string;
  provinceId: number | null;
  state: string;
  country: string;
  bornInCity: string;
  bornInState: string;
  nationality: string;
  religion: string;
  maritalStatus: number | null;
  education: number | null;
  profession: string;
  observations: string;
  patientStatus: number;
  causeOfDeath: string;
  fiscalData: Record<string, unknown> | null;
  patientAllergies: MedicalNote[];
  patientMedications: MedicalNote[];
  patientPrecedents: MedicalNote[];
  patientOtherMedicalInfo: string;
  isDataPrivacyAccepted: boolean;
  subscribedCampaigns: boolean;
  sendEmail: boolean;
  sendSms: boolean;
  /** For online booking. */
  blocked: boolean;
  hasChatBlocked: boolean;
  canReplyToChat: boolean;
  isCallCenter: boolean;
  deleted: boolean;
}

export interface PatientFile {
  id: number;
  patientId: number;
  fileName: string;
  fileExtension: string;
  uploadedAt: string;
  userName: string;
  userId: number;
}

export interface Recurrence {
  id: number;
  /** 2 weekly, 3 monthly. */
  recurrentType: number;
  interval: number;
  /** Weekly a bit for each weekday, Sunday first; monthly 1 same weekday, 2 same date. */
  repeatSettings: number;
  endAfter: number | null;
  endOn: string | null;
  onConflict: number | null;
}

export interface Appointment {
  id: number;
  scheduleId: number;
  patientId: number;
  services: { id: number; duration: number; price: number }[];
  start: string;
  end: string;
  createdAt: string;
  createdByUserId: number;
  /**
   * 0 scheduled, 1 cancelled by the practice, 2 by the patient, 7 for technical reasons, 3 to be
   * confirmed, 4 confirmed by the patient, 6 by the practice, 5 sent to another system.
   */
  status: number;
  /** 0 unknown, 1 came, 2 did not come, 3 waiting, 4 with the doctor, 5 paid, 6 cancelled. */
  attendance: number;
  /** Of an online visit: 1 phone, 4 the app's own video, 2 and 3 other video, 5 chat. */
  channel: number | null;
  comments: string;
  /** 0 is the practice. */
  scheduledBy: number;
  /** 1 is the marketplace. */
  eventTypeId: number;
  isPatientFirstTime: boolean;
  isPatientFirstAdminBooking: boolean;
  voucher: Record<string, unknown> | null;
  hasIntegrationError: boolean;
  followUpDate: string | null;
  recurrence: Recurrence | null;
  roomId: number | null;
  checkInId: number | null;
  onlinePaymentStatus: number;
  noShowProtection: unknown;
  notifications: {
    notifyAdminBooking: boolean;
    notifyAdvanceAppointment: boolean;
    notifyCheckIn: boolean;
    notifyPatient: boolean;
    notifyPatientReview: boolean;
    onlinePaymentType: number | null;
    suggestNextBookingOnline: boolean;
  };
}

export interface CheckIn {
  id: number;
  patientId: number;
  startDateTime: string;
  filledFields: Record<string, unknown>[];
}

export interface Block {
  id: number;
  doctorId: number;
  schedules: number[];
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

export interface Device {
  email: string;
  deviceId: string;
  deviceName: string;
  pushNotificationsEnabled: boolean;
}

export interface Upload {
  name: string;
  type: string;
  bytes: number;
}

export interface ExtraFeature {
  id: string;
  name: string;
  description: string;
  isActivated: boolean;
}

export interface Chat {
  isFrozen: boolean;
  /** When the patient last read, in milliseconds like all times of the chat service. */
  readAt: number | null;
  unread: number;
  messages: ChatMessage[];
}

export interface ChatMessage {
  messageId: number;
  createdAt: number;
  sender: 'patient' | 'practice';
  message: string;
  /** Set for cards, whose content stands in `data` as JSON. */
  customType: string;
  data: string;
}
