/*
 * Describes where and when the doctors work: colours, services and the weekly schedules with their
 * details. Places are written down briefly, and `schedule` expands each into a full record, with
 * `week` numbering its periods and `details` filling in the address and settings. Only the opening
 * hours depend on `now`, because some places also open on today's weekday if they otherwise
 * wouldn't.
 */
import { weekday } from '../time';
import type { ColorSchema, Schedule, ScheduleDetails, Service, WorkDay } from '../types';

/**
 * Five strings in a row, which the compiler can't tell apart: base, event, hover, background,
 * text. Icons take the colour of the text.
 */
const color = (
  id: number,
  name: string,
  baseColor: string,
  eventColor: string,
  hoverEventColor: string,
  backgroundColor: string,
  textColor: string,
): ColorSchema => ({
  id,
  name,
  baseColor,
  textColor,
  eventColor,
  iconColor: textColor,
  backgroundColor,
  hoverEventColor,
});

export const colorSchemas: ColorSchema[] = [
  color(1, 'Blue', '#3d83df', '#cfe1f7', '#b9d3f2', '#eef5fd', '#1c4a87'),
  color(2, 'Green', '#2f9e6e', '#cdebde', '#b5e0cd', '#edf8f3', '#175c3e'),
  color(3, 'Orange', '#e8833a', '#fbdfc9', '#f8cfae', '#fef4ec', '#8a4513'),
  color(4, 'Purple', '#8c5bd6', '#e2d5f6', '#d3c0f1', '#f6f1fc', '#4d2a85'),
  color(5, 'Red', '#d9534f', '#f6d2d1', '#f1bbb9', '#fcf0f0', '#7f2422'),
  color(6, 'Turquoise', '#1ba5a5', '#c8eaea', '#aedfdf', '#ebf7f7', '#0d5c5c'),
];

/**
 * The last number is the id of a colour schema above.
 */
const service = (id: number, name: string, duration: number, price: number, colorId: number) => ({
  id,
  name,
  duration,
  price,
  colorSchemaId: colorId,
});

/**
 * Duration first, then price: service 21 takes 30 minutes and costs 90, but 20 minutes and 0 under
 * key 1.
 */
const insured = (duration: number, price: number) => ({ duration, price });

export const services: Service[] = [
  { ...service(21, 'First visit', 30, 90, 1), insured: { 1: insured(20, 0), 2: insured(30, 25) } },
  { ...service(22, 'Follow-up visit', 20, 60, 2), insured: { 1: insured(15, 0) } },
  service(23, 'Electrocardiogram', 20, 45, 3),
  service(24, 'Echocardiogram', 40, 120, 4),
  service(25, 'Online consultation', 20, 50, 6),
  service(26, 'Home visit', 60, 150, 5),
  service(27, 'Skin cancer screening', 30, 85, 3),
  service(28, 'Mole removal', 40, 160, 5),
  service(29, 'Child health check', 30, 70, 2),
  service(30, 'Vaccination', 10, 30, 4),
  service(31, 'Knee and hip assessment', 30, 95, 1),
  service(32, 'Joint injection', 20, 110, 3),
  service(33, 'Repeat prescription', 10, 0, 2),
];

/**
 * Weekday to periods, each a start and an end. A weekday that is absent is closed.
 */
type Hours = Record<number, [string, string][]>;

function week(firstId: number, hours: Hours, serviceIds: number[]): WorkDay[] {
  // Runs on across the days, so a period's id is unique within the schedule. Place 11 starts at
  // 1100 and has 1100 to 1104 on its five workdays; with duty on day 0 that day takes 1100 and the
  // others move up by one. A hundred periods would reach the ids of place 12.
  let id = firstId;
  // All seven days are there, closed ones with an empty list, which `holidaysAround` relies on to
  // find the places that open at all.
  return [0, 1, 2, 3, 4, 5, 6].map((dayOfWeek) => ({
    dayOfWeek,
    workPeriodItems: (hours[dayOfWeek] ?? []).map(([start, end]) => ({
      id: id++,
      start,
      end,
      nextDay: false,
      periodicity: 1,
      exceptionDate: null,
      services: serviceIds,
    })),
  }));
}

/**
 * Each of the days gets the same periods. In `withDuty` the regular hours are spread last, so duty
 * from 09:00 to 14:00 counts only if today isn't among them: place 14 keeps 10:00 to 15:00 on a
 * workday.
 */
const on = (days: number[], ...periods: [string, string][]): Hours =>
  Object.fromEntries(days.map((day) => [day, periods]));

/** Whoever tries the app at a weekend shall find a working day too. */
const withDuty = (hours: Hours, now: string): Hours => ({
  ...on([weekday(now)], ['09:00', '14:00']),
  ...hours,
});

/**
 * The address decides on city and province: without one, as online, the ids are null and the names
 * empty.
 */
const details = (displayName: string, own: Partial<ScheduleDetails>): ScheduleDetails => ({
  name: displayName,
  displayName,
  address: '',
  postalCode: '',
  cityId: own.address ? 28_079 : null,
  cityName: own.address ? 'Madrid' : '',
  provinceId: own.address ? 28 : null,
  provinceName: own.address ? 'Madrid' : '',
  phone: '+34910000101',
  email: 'hello@example.com',
  active: true,
  canActivate: true,
  isSubscriptionActive: true,
  showCanActivateContactSupportMessage: false,
  isOnlinePaymentEnabled: false,
  notifyAdvanceAppointment: true,
  notifyPatients: true,
  notifyPatientsAdminBookings: true,
  notifyPatientsOnlineBooking: true,
  notifyPatientsReview: true,
  ...own,
});

/**
 * The short form of a schedule, from which `schedule` derives the rest.
 */
interface Place {
  id: number;
  doctorId: number;
  name: string;
  colorSchemaId: number;
  serviceIds: number[];
  hours: Hours;
  details: Partial<ScheduleDetails>;
  /**
   * Left out, both flags count as false.
   */
  isVirtual?: boolean;
  isClinic?: boolean;
}

/**
 * The four names taken out here are turned into other fields, and the rest of the place is spread
 * as it is. That brings along the partial `details`, so the full ones have to come after it.
 */
function schedule({ hours, name, isVirtual = false, isClinic = false, ...place }: Place): Schedule {
  // Outside the clinic a facility is 500 plus the doctor: 601 for 101 and 602 for 102, the numbers
  // that the patients carry. In the clinic it is 501 for everyone.
  return {
    ...place,
    isVirtual,
    medicalCenterId: isClinic ? 201 : null,
    medicalCenterName: isClinic ? name : '',
    facilityId: isClinic ? 501 : 500 + place.doctorId,
    facilityName: name,
    slotDuration: 20,
    channels: isVirtual ? [1, 4, 5] : [],
    channelInstructions: isVirtual ? { 1: 'I call from a hidden number.' } : {},
    week: week(place.id * 100, hours, place.serviceIds),
    boundaries: { minHoursAppointment: 2, maxDaysAppointment: 84 },
    payments: { isBundled: false, canActivatePayments: !isClinic, upfront: isVirtual ? 1 : 0 },
    details: details(name, place.details),
  };
}

export function schedulesAround(now: string): Schedule[] {
  const workdays = [1, 2, 3, 4, 5];
  // Shared by places 12 and 15, which add id, doctor, colour and hours. There is no address, so
  // they belong to no city.
  const online = {
    isVirtual: true,
    name: 'Online consultation',
    serviceIds: [25, 33],
    details: { isOnlinePaymentEnabled: true },
  };
  const clinic = {
    isClinic: true,
    name: 'Clínica Alameda',
    details: { address: 'Calle de Alcalá 112', postalCode: '28009', phone: '+34910000201' },
  };
  // Places 11, 14 and 16 have duty and are open whatever the weekday of `now`; the others keep to
  // their regular days. Place 18 has no hours at all.
  return [
    {
      id: 11,
      doctorId: 101,
      name: 'Consulta Chamberí',
      colorSchemaId: 1,
      serviceIds: [21, 22, 23, 26, 33],
      hours: withDuty(on(workdays, ['09:00', '14:00']), now),
      details: { address: 'Calle de Fuencarral 140, 2º B', postalCode: '28010' },
    },
    { ...online, id: 12, doctorId: 101, colorSchemaId: 6, hours: on(workdays, ['16:00', '18:00']) },
    {
      ...clinic,
      id: 13,
      doctorId: 101,
      colorSchemaId: 3,
      serviceIds: [21, 22, 24],
      hours: on([1, 3], ['18:30', '20:30']),
    },
    {
      id: 14,
      doctorId: 102,
      name: 'Centro Dermatológico Goya',
      colorSchemaId: 4,
      serviceIds: [21, 27, 28],
      hours: withDuty(on(workdays, ['10:00', '15:00']), now),
      details: { address: 'Calle de Goya 57', postalCode: '28001' },
    },
    { ...online, id: 15, doctorId: 102, colorSchemaId: 2, hours: on([2, 4], ['17:00', '19:00']) },
    {
      ...clinic,
      id: 16,
      doctorId: 103,
      colorSchemaId: 2,
      serviceIds: [21, 29, 30],
      hours: withDuty(on(workdays, ['09:00', '13:00']), now),
    },
    {
      ...clinic,
      id: 17,
      doctorId: 104,
      colorSchemaId: 5,
      serviceIds: [21, 31, 32],
      hours: on([1, 2, 4], ['15:00', '20:00']),
    },
    {
      id: 18,
      doctorId: 105,
      name: 'Consulta Salas',
      colorSchemaId: 1,
      serviceIds: [21, 22],
      hours: {},
      details: { address: 'Calle Mayor 1', postalCode: '28013' },
    },
  ].map(schedule);
}
