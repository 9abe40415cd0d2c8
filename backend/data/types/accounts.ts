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
  /** What a clinic's user may do on the marketplace. */
  permissions: string[];
  notifications: Record<string, unknown>;
  payments: Record<string, unknown>;
  /** What differs from what the practice's data say. */
  startGuide: { statuses: Record<string, number>; showPrize: boolean | null };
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

export interface Device {
  email: string;
  deviceId: string;
  deviceName: string;
  pushNotificationsEnabled: boolean;
}
