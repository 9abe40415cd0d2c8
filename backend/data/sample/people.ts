import type { Account, Doctor } from '../types';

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
];

const settings = {
  calendarColorsByType: 'agenda',
  showVideoSettings: true,
  paymentNotification: true,
  isVoucherEnabled: 'true',
  chatEventNotification: true,
};

const common = { password: 'demo', clinicName: '', profile: {} };

export const accounts: Account[] = [
  {
    ...common,
    id: 101,
    email: 'doctor@example.com',
    userTypeId: 1,
    userType: 'doctor',
    name: 'Dr. Elena Martín Soler',
    firstName: 'Elena',
    lastName: 'Martín Soler',
    marketplaceId: 90101,
    doctorIds: [101],
    settings: { ...settings },
  },
  {
    ...common,
    id: 301,
    email: 'secretary@example.com',
    userTypeId: 4,
    userType: 'secretary',
    name: 'Carmen Ruiz Ortega',
    firstName: 'Carmen',
    lastName: 'Ruiz Ortega',
    marketplaceId: 90301,
    doctorIds: [101, 102],
    settings: { ...settings },
  },
  {
    ...common,
    id: 201,
    email: 'clinic@example.com',
    userTypeId: 3,
    userType: 'medicalcenter',
    name: 'Clínica Alameda',
    firstName: 'Clínica',
    lastName: 'Alameda',
    clinicName: 'Clínica Alameda',
    marketplaceId: 90201,
    doctorIds: [101, 103, 104],
    settings: { ...settings },
  },
];
