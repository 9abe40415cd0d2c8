import { newPatient } from '../newPatient';
import type { Insurance, Patient, PatientFile } from '../types';

export const insurances: Insurance[] = [
  { id: 1, name: 'Mutua Salud' },
  { id: 2, name: 'Previsión Médica' },
  { id: 3, name: 'Seguros Horizonte' },
];

/** First names, last names, year of birth. The long ones are there to test the layout. */
const people: [string, string, number][] = [
  ['María de los Ángeles', 'Fernández de Córdoba y Álvarez de Toledo', 1948],
  ['Antonio', 'García López', 1961],
  ['Lucía', 'Sánchez Romero', 1990],
  ['Manuel', 'Pérez Molina', 1955],
  ['Carmen', 'Gómez Herrera', 1972],
  ['Javier', 'Díaz Castillo', 1983],
  ['Isabel', 'Moreno Vega', 1966],
  ['Pablo', 'Álvarez Ríos', 2001],
  ['Rosa', 'Jiménez Cano', 1943],
  ['Miguel', 'Hernández Prieto', 1979],
  ['Ana', 'Torres Nieto', 1987],
  ['Francisco José', 'Rodríguez-Villanueva Santamaría', 1952],
  ['Sofía', 'Ramos Pascual', 2016],
  ['David', 'Serrano Gallego', 1994],
  ['Pilar', 'Blanco Ortiz', 1959],
  ['Jorge', 'Suárez Medina', 1975],
  ['Elena', 'Castro Delgado', 1981],
  ['Luis', 'Ortega Marín', 1949],
  ['Marta', 'Rubio Santos', 1998],
  ['Ángel', 'Iglesias Peña', 1964],
  ['Teresa', 'Núñez Campos', 1937],
  ['Daniel', 'Cruz Aguilar', 2012],
  ['Beatriz', 'Flores Vidal', 1985],
  ['Óscar', 'Lorenzo Soto', 1970],
  ['Wolfgang', 'Oberstaufner-Hinterhuber', 1958],
  ['Li', 'Wu', 1992],
  ['Cristina', 'Méndez Parra', 1977],
  ['Raúl', 'Cabrera Montero', 1989],
  ['Julia', 'Vicente Bravo', 2019],
  ['Ignacio', 'Carrasco Rey', 1946],
  ['Nuria', 'Santana Lozano', 1995],
  ['Fernando', 'Gallardo Mora', 1968],
  ['Silvia', 'Pastor Crespo', 1980],
  ['Ricardo', 'Ferrer Benítez', 1956],
  ['Alba', 'Reyes Esteban', 2004],
  ['Emilio', 'Soler Roca', 1941],
];

const mailName = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-zA-Z ]/g, '')
    .toLowerCase()
    .split(' ')[0];

const twoDigits = (value: number) => String(value).padStart(2, '0');
const letters = 'TRWAGMYFPDXBNJZSQVHLCKE';

function patient([firstName, lastName, year]: [string, string, number], index: number): Patient {
  const number = 12_345_678 + index * 104_729;
  const insuranceId = index % 4 || null;
  return {
    ...newPatient,
    id: 1001 + index,
    ownerId: 101,
    facilityId: 601,
    firstName,
    lastName,
    email: `${mailName(firstName)}.${mailName(lastName)}@example.com`,
    phone: `+346000${10_001 + index * 137}`,
    dateOfBirth: `${year}-${twoDigits(1 + (index % 12))}-${twoDigits(1 + ((index * 5) % 28))}T00:00:00`,
    gender: firstName.endsWith('a') ? 0 : 1,
    documentType: 1,
    document: `${number}${letters[number % 23]}`,
    referenceId: `H-${2000 + index}`,
    hasInsurance: insuranceId !== null,
    insuranceId,
    insuranceCardNumber: insuranceId ? `55${number}` : '',
    street: 'Calle de Ríos Rosas',
    streetNumber: String(3 + index * 2),
    postalCode: '28003',
    neighborhood: 'Chamberí',
    city: 'Madrid',
    provinceId: 28,
    country: 'España',
    bornInCity: 'Madrid',
    nationality: 'Española',
    isDataPrivacyAccepted: true,
    subscribedCampaigns: index % 3 === 0,
  };
}

/** Who isn't like the others. */
const special: Record<number, Partial<Patient>> = {
  1001: {
    patientAllergies: [{ id: 1, description: 'Penicillin' }],
    patientMedications: [{ id: 1, description: 'Bisoprolol 2.5 mg, once a day' }],
    patientPrecedents: [{ id: 1, description: 'High blood pressure since 2009' }],
    alternatePhone: '+34600099001',
    notifyAlternatePhone: true,
    observations: 'Needs the ground-floor entrance.',
    profession: 'Retired teacher',
    gender: 0,
  },
  1004: { patientAllergies: [{ id: 1, description: 'Iodine contrast' }] },
  1009: { email: '' },
  1014: { blocked: true },
  1020: { email: '', phone: '', hasInsurance: false, insuranceId: null },
  1025: { nationality: 'Deutsch', country: 'Deutschland', documentType: 0, document: 'C01X00T47' },
  1030: { patientStatus: 1, causeOfDeath: 'Heart failure' },
};

/** Everyone else: the same names, put together anew. */
const others = Array.from({ length: 108 }, (_, index): [string, string, number] => {
  const surname = (at: number) => people[at % people.length]?.[1].split(' ').at(-1) ?? '';
  const [firstName = '', , year = 1970] = people[(index * 5 + 1) % people.length] ?? [];
  return [firstName, `${surname(index * 7 + 2)} ${surname(index * 11 + 5)}`, year + (index % 9)];
});

export const patients: Patient[] = [...people, ...others].map((person, index) => {
  const usual = patient(person, index);
  return { ...usual, ...special[usual.id] };
});

export const files: PatientFile[] = [
  {
    id: 3001,
    patientId: 1001,
    fileName: 'Blood test',
    fileExtension: '.pdf',
    uploadedAt: '2025-11-03T10:20:00',
    userName: 'Dr. Elena Martín Soler',
    userId: 101,
  },
  {
    id: 3002,
    patientId: 1001,
    fileName: 'Electrocardiogram',
    fileExtension: '.png',
    uploadedAt: '2025-11-03T10:35:00',
    userName: 'Dr. Elena Martín Soler',
    userId: 101,
  },
];
