import { weekday } from '../time';
import type { ColorSchema, Schedule, Service, WorkDay } from '../types';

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

const service = (id: number, name: string, duration: number, price: number, colorId: number) => ({
  id,
  name,
  duration,
  price,
  colorSchemaId: colorId,
});

export const services: Service[] = [
  service(21, 'First visit', 30, 90, 1),
  service(22, 'Follow-up visit', 20, 60, 2),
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
];

type Hours = Record<number, [string, string][]>;

function week(firstId: number, hours: Hours, serviceIds: number[]): WorkDay[] {
  let id = firstId;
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

const on = (days: number[], ...periods: [string, string][]): Hours =>
  Object.fromEntries(days.map((day) => [day, periods]));

/** Whoever tries the app at a weekend shall find a working day too. */
const withDuty = (hours: Hours, now: string): Hours => ({
  ...on([weekday(now)], ['09:00', '14:00']),
  ...hours,
});

export function schedulesAround(now: string): Schedule[] {
  const place = (
    id: number,
    doctorId: number,
    displayName: string,
    colorSchemaId: number,
    serviceIds: number[],
    hours: Hours,
    more: Partial<Schedule>,
  ): Schedule => ({
    id,
    doctorId,
    name: displayName,
    displayName,
    address: '',
    postalCode: '',
    cityName: 'Madrid',
    provinceName: 'Madrid',
    phone: '+34910000101',
    isVirtual: false,
    colorSchemaId,
    slotDuration: 20,
    channels: [],
    serviceIds,
    facilityId: 500 + id,
    facilityName: displayName,
    medicalCenterId: null,
    medicalCenterName: '',
    week: week(id * 100, hours, serviceIds),
    more: {},
    ...more,
  });
  const online = { isVirtual: true, cityName: '', provinceName: '', channels: [1, 2, 3, 4, 5] };
  const clinic = {
    address: 'Calle de Alcalá 112',
    postalCode: '28009',
    phone: '+34910000201',
    facilityId: 501,
    facilityName: 'Clínica Alameda',
    medicalCenterId: 201,
    medicalCenterName: 'Clínica Alameda',
  };
  const workdays = [1, 2, 3, 4, 5];
  return [
    place(
      11,
      101,
      'Consulta Chamberí',
      1,
      [21, 22, 23, 26],
      withDuty(on(workdays, ['09:00', '14:00']), now),
      { address: 'Calle de Fuencarral 140, 2º B', postalCode: '28010' },
    ),
    place(12, 101, 'Online consultation', 6, [25], on(workdays, ['16:00', '18:00']), online),
    place(13, 101, 'Clínica Alameda', 3, [21, 22, 24], on([1, 3], ['18:30', '20:30']), clinic),
    place(14, 102, 'Centro Dermatológico Goya', 4, [21, 27, 28], on(workdays, ['10:00', '15:00']), {
      address: 'Calle de Goya 57',
      postalCode: '28001',
    }),
    place(15, 102, 'Online consultation', 2, [25], on([2, 4], ['17:00', '19:00']), online),
    place(16, 103, 'Clínica Alameda', 2, [21, 29, 30], on(workdays, ['09:00', '13:00']), clinic),
    place(17, 104, 'Clínica Alameda', 5, [21, 31, 32], on([1, 2, 4], ['15:00', '20:00']), clinic),
  ];
}
