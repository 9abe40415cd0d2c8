/** An access scope of the account and whether it may be used. */
export interface UserAccess {
  accessId: number;
  enabled: boolean;
}

export interface UserSettings {
  calendarColorsByType?: 'service' | 'agenda';
  showVideoSettings?: boolean;
  paymentNotification?: boolean;
  isVoucherEnabled?: string;
  chatEventNotification?: unknown;
}

/** The signed-in account as the server sees it. A field that the answer lacks is null. */
export interface UserProfile {
  id: number;
  name: string | null;
  username: string | null;
  loginUsername: string | null;
  userType: string | null;
  userTypeId: number | string | null;
  culture: string | null;
  countryCode: string | null;
  specialityName: string | null;
  commercialType: string | null;
  orvintaId: number | null;
  kelvoraUserId: number | null;
  kelvoraDoctorId: number | null;
  hostKelvoraDoctorId: number | null;
  hostId: number | null;
  isSecretaryOfPublicPractitioner: boolean | null;
  userSettings: UserSettings | null;
  voicemail: boolean | null;
  isTestUser: boolean | null;
  firstName: string | null;
  lastName: string | null;
  advanceAppointmentEnabled: boolean | null;
  userAccesses: UserAccess[] | null;
  isImpersonator: boolean | null;
  hasStartGuide: boolean | null;
  hasActivationSystem: boolean | null;
  clinicName: string | null;
}

/** The year in review. */
export interface QvWrapped {
  userId: number | null;
  year: number | null;
  profileCompleteness: number | null;
  patientsAttended: number | null;
  visitsPerformed: number | null;
  reviewsReceived: number | null;
  averageRating: number | null;
  profileViews: number | null;
  canBeUpsold: boolean | null;
}
