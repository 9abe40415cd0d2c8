/*
 * Supplies the content of cards in a chat: the booking behind a message, or the subject of a
 * referral. visitOf takes the visit's id out of the message's JSON and reads the visit's present
 * state from the data; a message with no visit to show still gets a row, with nulls. The referral
 * routes share referredTo, which refuses a token whose kind isn't the route's own.
 */
import type { Call } from '../http/call';
import { type Fields, fields, find, list } from '../http/checks';
import { notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { serviceNames } from './events';
import { origin } from './profile';

/**
 * Text that cannot be parsed becomes {}, so one odd message has no booking instead of failing the
 * whole batch.
 */
function parsed(data: unknown): Fields {
  try {
    return fields(JSON.parse(String(data)));
  } catch {
    return {};
  }
}

/** The visit that a message is about, as it is now. */
function visitOf({ data, account }: Call, message: Fields) {
  const { event_id: id, start } = parsed(message.messageData);
  // The id comes from the message, so hasOwn keeps inherited names such as 'constructor' from
  // passing as a visit. A missing id becomes 'undefined' and finds nothing.
  const visit = Object.hasOwn(data.appointments, String(id)) && data.appointments[String(id)];
  const schedule = visit && data.schedules[visit.scheduleId];
  if (!visit || !schedule || !account.doctorIds.includes(schedule.doctorId)) return null;
  // A message that names another time tells of the visit as it was before it was moved.
  const isRescheduled = typeof start === 'string' && start !== visit.start;
  // If the message says 10:00 and the visit is now at 12:00, startDateTime is 10:00 and
  // isRescheduled is true, while status is still the present one.
  return {
    serviceName: serviceNames(data, visit),
    startDateTime: isRescheduled ? start : visit.start,
    appointmentAddress: schedule.details.address,
    address: schedule.details.address,
    status: visit.status,
    isRescheduled,
  };
}

/** What the referral's token stands for: "doctor-104" is a colleague of the platform. */
const referredTo = ({ query }: Call, kind: string) => {
  // Without a token ownKind is '', which equals no route's kind, so the request ends as not found.
  const [ownKind, id = ''] = (query.get('referralToken') ?? '').split('-');
  if (ownKind !== kind) throw notFound('Referral');
  return id;
};

export const conversationCardRoutes: Routes = {
  'POST /api/chat/booking/messages-data': (call) => ({
    messagesData: list(fields(call.body).messageSpecifications, 'messageSpecifications')
      .map((message) => fields(message, 'providerMessageId'))
      .map((message) => {
        const bookingData = visitOf(call, message);
        return {
          providerMessageId: message.providerMessageId,
          bookingData,
          checkInData: null,
          status: bookingData?.status ?? null,
        };
      }),
  }),

  'GET /api/referrals/kelvora-doctor': (call) => {
    const { id, name, specialityName } = find(
      call.data.doctors,
      referredTo(call, 'doctor'),
      'Doctor',
    );
    return {
      fullName: name,
      specialities: [specialityName.toLowerCase(), 'second opinions'],
      imageUrl: `${origin(call)}/files/doctor.png`,
      profileUrl: `${origin(call)}/marketplace/${call.market}/doctor/${id}`,
    };
  },
  'GET /api/referrals/external-doctor': (call) => {
    // Called for its check alone: a token of another kind is refused before the fixed answer.
    referredTo(call, 'external');
    return {
      doctorReferredFullName: 'Dr. Pilar Ortega Ruiz',
      doctorSpecialityName: 'ophthalmologist',
      doctorReferredPhone: '+34 910 555 014',
      doctorReferredEmail: 'pilar.ortega@example.com',
    };
  },
  'GET /api/referrals/speciality': (call) => ({
    name: referredTo(call, 'speciality'),
    url: `${origin(call)}/marketplace/${call.market}/specialists`,
  }),
};
