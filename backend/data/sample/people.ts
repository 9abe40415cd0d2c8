/*
 * Holds the doctors and the accounts that log in for them. An account reaches its doctors through
 * `doctorIds`, so one doctor can belong to several accounts: 101 is listed by the doctor's own,
 * the secretary's and the clinic's. `account` fills in the defaults, and what an entry states
 * itself replaces them.
 */
import { paymentStates } from '../payments';
import type { Account, Doctor } from '../types';

/**
 * Schedules, reviews and episodes refer to these ids. A `marketplaceId` is 90000 plus the id, the
 * same sum that `account` makes for a doctor's own account, so the two agree for 101 and 105.
 */
export const doctors: Doctor[] = [
  {
    id: 101,
    email: 'doctor@example.com',
    name: 'Dr. Elena Martín Soler',
    marketplaceId: 90101,
    specialityId: 12,
    specialityName: 'Cardiologist',
  },
  {
    id: 102,
    email: 'jorge.vidal@example.com',
    name: 'Dr. Jorge Vidal Campos',
    marketplaceId: 90102,
    specialityId: 18,
    specialityName: 'Dermatologist',
  },
  {
    id: 103,
    email: 'lucia.ferrer@example.com',
    name: 'Dr. Lucía Ferrer Ibáñez',
    marketplaceId: 90103,
    specialityId: 45,
    specialityName: 'Paediatrician',
  },
  {
    id: 104,
    email: 'andres.navarro@example.com',
    name: 'Dr. Andrés Navarro Gil',
    marketplaceId: 90104,
    specialityId: 61,
    specialityName: 'Orthopaedic surgeon',
  },
  {
    id: 105,
    email: 'newcomer@example.com',
    name: 'Dr. Irene Salas Pons',
    marketplaceId: 90105,
    specialityId: 30,
    specialityName: 'Psychologist',
  },
];

/**
 * The later lines win over the onboarded state. The newcomer's account goes one step further and
 * lays `notOnboarded` over this, then clears the activation date.
 */
const openPayments = {
  ...paymentStates.onboarded,
  crmCustomerHasUnpaidInvoices: false,
  marketplacePaymentAccountActionRequired: false,
  lastActivationDate: '2024-02-01T10:00:00',
};

/** What every sample account starts with; each gets its own copy. */
const account = (own: Partial<Account> & Pick<Account, 'id' | 'email'>): Account => ({
  password: 'demo',
  userTypeId: 1,
  userType: 'doctor',
  name: '',
  firstName: '',
  lastName: '',
  clinicName: '',
  marketplaceId: 90_000 + own.id,
  doctorIds: [],
  settings: {
    calendarColorsByType: 'agenda',
    showVideoSettings: true,
    paymentNotification: true,
    isVoucherEnabled: 'true',
    chatEventNotification: true,
    checkInActive: true,
  },
  permissions: ['opinions-management'],
  notifications: {
    id: 40_000 + own.id,
    email: own.email,
    phone: '+34600000101',
    notifyByPhone: false,
    notifyByEmail: true,
    notifyByPush: true,
    notifyByPhoneIfPushFails: false,
    exceptions: [],
  },
  payments: openPayments,
  startGuide: { statuses: {}, showPrize: null },
  wrapped: {
    userId: own.id,
    profileCompleteness: 92,
    patientsAttended: 1284,
    visitsPerformed: 2310,
    reviewsReceived: 148,
    averageRating: 4.9,
    profileViews: 18_450,
    canBeUpsold: true,
  },
  profile: {},
  ...own,
});

/**
 * Entries override whole fields, not parts of them: giving `payments` or `settings` drops the
 * default block, which is why the newcomer spreads `openPayments` first. `wrapped` is null for all
 * but the first account, as its default figures would otherwise appear there too. The accounts are
 * later keyed by email, so no two may share one. The clinic's id 201 is also the `medicalCenterId`
 * of its schedules.
 */
export const accounts: Account[] = [
  account({
    id: 101,
    email: 'doctor@example.com',
    name: 'Dr. Elena Martín Soler',
    firstName: 'Elena',
    lastName: 'Martín Soler',
    doctorIds: [101],
  }),
  account({
    id: 301,
    email: 'secretary@example.com',
    userTypeId: 4,
    userType: 'secretary',
    name: 'Carmen Ruiz Ortega',
    firstName: 'Carmen',
    lastName: 'Ruiz Ortega',
    doctorIds: [101, 102],
    wrapped: null,
  }),
  account({
    id: 201,
    email: 'clinic@example.com',
    userTypeId: 3,
    userType: 'medicalcenter',
    name: 'Clínica Alameda',
    firstName: 'Clínica',
    lastName: 'Alameda',
    clinicName: 'Clínica Alameda',
    doctorIds: [101, 103, 104],
    wrapped: null,
  }),
  // Has everything still to do: the start guide leads through it.
  account({
    id: 105,
    email: 'newcomer@example.com',
    name: 'Dr. Irene Salas Pons',
    firstName: 'Irene',
    lastName: 'Salas Pons',
    doctorIds: [105],
    payments: { ...openPayments, ...paymentStates.notOnboarded, lastActivationDate: null },
    wrapped: null,
    profile: { hasStartGuide: true },
  }),
];
