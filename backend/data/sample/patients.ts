/*
 * Makes the sample patients out of lists of names, the same ones at each load, since everything is
 * derived from the position in the list. `patient` gives the usual values, then the last twelve
 * change owner, and `special` is laid over both. Ids follow the position too, so a name inserted
 * early moves the later ones to other ids and other exceptions.
 */
import { newPatient } from '../newPatient';
import type { Insurance, Patient } from '../types';
import { people, visitors } from './names';

export const insurances: Insurance[] = [
  'Mutua Salud',
  'Previsión Médica',
  'Seguros Horizonte',
  'Asistencia Norte',
  'Compañía Sanitaria del Mediterráneo, S.A. de Seguros y Reaseguros',
  'Vida & Salud',
  'Igualatorio Costa',
  'Sanidad Pública',
].map((name, index) => ({ id: index + 1, name }));

/**
 * NFD parts a letter from its accent, and the accent then falls to the filter: 'Martín Soler'
 * becomes 'martin'. Letters with no ASCII base are dropped altogether.
 */
const mailName = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-zA-Z ]/g, '')
    .toLowerCase()
    .split(' ')[0];

/**
 * Either a final a or one of these beginnings; the `^` holds for the list alone.
 */
const isWoman = /a$|^(María|Carmen|Isabel|Pilar|Beatriz|Siobhán|Zoë|Renée|İpek|Þórunn)/;

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * The check letters of Spanish identity numbers, in their fixed order: the remainder by 23 picks
 * one. 12345678 leaves 14, hence Z.
 */
const letters = 'TRWAGMYFPDXBNJZSQVHLCKE';

function patient([firstName, lastName, year]: [string, string, number], index: number): Patient {
  // Keeps its eight digits up to index 836; the phone below keeps its length up to index 656.
  const number = 12_345_678 + index * 104_729;
  // Every fourth patient has none, since 0 turns into null; the others take insurances 1 to 3 in
  // turn. In the date of birth, the day stays within 1 to 28 and so exists in any month.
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
    gender: isWoman.test(firstName) ? 0 : 1,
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
  1016: { dateOfBirth: null, gender: null, documentType: null, document: '' },
  1020: { email: '', phone: '', hasInsurance: false, insuranceId: null },
  1021: { hasChatBlocked: true, phone: '' },
  1024: { ownerId: 201, facilityId: 501 },
  1025: { nationality: 'Deutsch', country: 'Deutschland', documentType: 0, document: 'C01X00T47' },
  1030: { patientStatus: 1, causeOfDeath: 'Heart failure' },
  1033: { deleted: true },
  1034: { patientStatus: 2 },
};

/** The same names, put together anew: each round pairs them in another way. */
const mixed = (count: number, first: number) =>
  Array.from({ length: count }, (_, offset): [string, string, number] => {
    // `first` carries the count on: the second call starts at 108, where the first one ended, and
    // so doesn't begin with the same people again.
    const index = first + offset;
    const surname = (at: number) => people[at % people.length]?.[1].split(' ').at(-1) ?? '';
    const [firstName = '', , year = 1970] = people[(index * 5 + 1) % people.length] ?? [];
    const round = Math.floor(index / people.length);
    // Index 0 takes the first name of row 1 and the last surnames of rows 2 and 5, each modulo the
    // length. `round` shifts the surnames by one and by three rows whenever the list has been gone
    // through.
    const surnames = `${surname(index * 7 + round + 2)} ${surname(index * 11 + 3 * round + 5)}`;
    return [firstName, surnames, year + (index % 9)];
  });

/** The last ones belong to the colleague, whom only the secretary also works for. */
const ofColleague = 12;
const everyone = [...people, ...mixed(108, 0), ...visitors, ...mixed(240, 108)];

export const patients: Patient[] = everyone.map((person, index) => {
  const usual = patient(person, index);
  // Counted from the end, so these twelve all come from the last `mixed` call.
  const owner = index < everyone.length - ofColleague ? {} : { ownerId: 102, facilityId: 602 };
  return { ...usual, ...owner, ...special[usual.id] };
});
