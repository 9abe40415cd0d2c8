/*
 * Supplies the records that surround the sample visits: rooms, vouchers, answers given at booking
 * and check-ins. Small helpers fill in the common fields. Vouchers and check-ins are functions of
 * `now`, so their dates move with the data's clock, while rooms and answers are constant. The
 * records and the visits refer to each other by fixed ids, which have to be changed on both sides.
 */
import { addDays, at, dayOf } from '../time';
import type { BookingAnswer, CheckIn, Room, Voucher } from '../types';

/** The chamber has two rooms, the clinic one. */
export const rooms: Room[] = [
  { id: 71, name: 'Room 1', facilityId: 601 },
  { id: 72, name: 'Room 2, with the treadmill', facilityId: 601 },
  { id: 73, name: 'Ground floor', facilityId: 501 },
];

/**
 * Defaults to ten sessions and no expiry; `own` is spread last and can replace any field.
 */
const voucher = (
  id: number,
  patientId: number,
  usedBefore: number,
  own: Partial<Voucher>,
): Voucher => ({
  id,
  patientId,
  voucherTypeId: 6,
  serviceId: 22,
  voucherTypeName: 'Ten follow-up visits',
  numberOfSessions: 10,
  usedBefore,
  price: 500,
  expirationDate: null,
  ...own,
});

/**
 * Covers the edge cases: 62 has 180 days left, 64 expired a day before `now`, and 65 had 10 of its
 * 10 sessions used before. Voucher 61 must stay with patient 1002, whose visit today names it.
 */
export const vouchersAround = (now: string): Voucher[] => [
  voucher(61, 1002, 2, {}),
  voucher(62, 1001, 0, { expirationDate: addDays(now, 180) }),
  voucher(63, 1001, 4, {
    voucherTypeId: 7,
    serviceId: 23,
    voucherTypeName: 'Five electrocardiograms',
    numberOfSessions: 5,
    price: 190,
  }),
  voucher(64, 1005, 1, { expirationDate: addDays(now, -1) }),
  voucher(65, 1005, 10, {}),
];

const answer = (questionId: number, questionTitle: string, answerInput: string) => ({
  questionId,
  questionTitle,
  answerInput,
});

/** For the visits of `visits.ts` that patients booked themselves. */
export const bookingAnswers: Record<string, BookingAnswer[]> = {
  5001: [
    answer(1, 'What is the reason for your visit?', 'Shortness of breath on the stairs'),
    answer(2, 'Since when have you had these symptoms?', 'About three weeks'),
    answer(3, 'Do you take any medication?', 'Bisoprolol 2.5 mg, and "something for the stomach"'),
  ],
  5007: [answer(1, 'What is the reason for your visit?', 'Check-up')],
};

/**
 * To give a `fieldText` without a `legacyField`, pass null in between, as the smoking question
 * does.
 */
const field = (
  saasLocationId: number,
  fieldName: string,
  fieldValue: string,
  legacyField: string | null = null,
  fieldText: string | null = null,
) => ({ saasLocationId, fieldName, legacyField, fieldValue, fieldText });

/**
 * Visits point here through `checkInId`: 4001 belongs to today's 09:00 visit and 4002 to the one
 * 14 days earlier, both of patient 1001.
 */
export function checkInsAround(now: string): CheckIn[] {
  const today = at(dayOf(now), '08:50');
  return [
    {
      id: 4001,
      patientId: 1001,
      startDateTime: today,
      filledFields: [
        field(1, 'First name', 'María de los Ángeles', 'FirstName'),
        field(1, 'Date of birth', '1948-01-01T00:00:00', 'DateOfBirth'),
        field(2, 'Reason of the visit', 'Shortness of breath'),
        field(2, 'Allergies', 'Penicillin'),
        field(3, 'Do you smoke?', '2', null, 'Not any more'),
      ],
    },
    {
      id: 4002,
      patientId: 1001,
      startDateTime: addDays(today, -14),
      filledFields: [field(2, 'Reason of the visit', 'Palpitations at night')],
    },
  ];
}
