/** One person of the phone's address book, in the form that the practice's server reads. */
export interface DeviceContact {
  givenName?: string;
  familyName?: string;
  phoneNumbers: { number: string }[];
  emailAddresses: { email: string }[];
}

/** Blocked: the user can only change it in the device's settings. */
export type ContactsAccess = 'granted' | 'denied' | 'blocked';
