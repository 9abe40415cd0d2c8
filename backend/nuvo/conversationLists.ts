/*
 * Lists patient conversations, counts the unread ones, sends quick reminders and keeps the setting
 * for chat from the profile. The list and the counter start from patientsFor, so they cover just
 * the patients it gives for the call. A reminder's patient goes through patientFor, and textOf
 * picks its wording, before post is called.
 */
import { channelUrlOf, chatOf, post } from '../chat/channels';
import type { Call } from '../http/call';
import { fields, find, flag, integer } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { patientFor, patientsFor } from './patientAccess';
import { fullName, visitsOf } from './patientRecord';

/**
 * Undefined both for a patient without a chat and for a chat without messages; writtenPatients
 * drops either.
 */
const lastMessageOf = (call: Call, patientId: number) =>
  call.data.chats[patientId]?.messages.at(-1);

/** Who has written or was written to, the latest first. */
const writtenPatients = (call: Call) =>
  patientsFor(call)
    .flatMap((patient) => {
      const lastMessage = lastMessageOf(call, patient.id);
      return lastMessage ? [{ patient, lastMessage }] : [];
    })
    .sort((one, other) => other.lastMessage.createdAt - one.lastMessage.createdAt);

/** The message of each quick reminder, with the card that it comes as. */
const reminders: Record<number, { text: string; card: string }> = {
  101: { text: 'Please confirm that you are coming:', card: 'CONFIRM_ATTENDANCE' },
  103: { text: 'Next time, you can book your visit online here:', card: 'REQUEST_BOOKING' },
};

/** What the doctor wrote for it, else the platform's text. */
function textOf({ data, account }: Call, type: number, text: string) {
  // Having a template is not enough: its text is used only while useCustomText is on.
  const own = Object.values(data.templates).find(
    (template) => template.userId === account.id && template.type === type,
  );
  return own?.useCustomText ? own.customText : text;
}

export const conversationListRoutes: Routes = {
  'GET /api/v2/chat/users/unread-counter': (call) => ({
    counters: {
      // Conversations, not messages.
      PatientChat: patientsFor(call).filter(({ id }) => call.data.chats[id]?.unread).length,
    },
  }),
  'GET /api/v2/chat/patients/conversations': (call) => {
    const limit = integer(call.query.get('limit'), 'limit');
    // The next page begins below the time of the last row.
    const before = Number(call.query.get('providerNextToken') || Number.POSITIVE_INFINITY);
    // Not yet cut to the limit, so rows.length can tell whether another page follows. With limit 2
    // and times 900, 700 and 400, the first page holds 900 and 700 and the token is '700'; the
    // next call keeps what is below 700, so it returns 400 and an empty token.
    const rows = writtenPatients(call).filter(
      ({ patient, lastMessage }) =>
        chatOf(call.data, patient.id).category === call.query.get('category') &&
        lastMessage.createdAt < before,
    );
    const page = rows.slice(0, limit);
    return {
      conversations: page.map(({ patient, lastMessage }) => ({
        name: channelUrlOf(patient.id),
        providerId: channelUrlOf(patient.id),
        lastMessage: { content: lastMessage.message || lastMessage.file?.name || '' },
        patient: { id: patient.id, displayName: fullName(patient) },
        tag: visitsOf(call, patient.id).length ? 'patient' : 'lead',
        unreadMessageCount: chatOf(call.data, patient.id).unread,
      })),
      providerNextToken: rows.length > limit ? String(page.at(-1)?.lastMessage.createdAt) : '',
    };
  },

  'POST /api/chat/patient-notifications/quick-action': (call) => {
    const given = fields(call.body, 'type');
    const type = integer(given.type, 'type');
    const reminder = reminders[type];
    if (!reminder) throw badRequest('Unknown type');
    // Type 101 gets its patient from the visit and ignores a patientId in the body; type 103 has
    // no visit and relies on that patientId.
    const visit =
      type === 101 ? find(call.data.appointments, given.bookingId, 'Appointment') : undefined;
    const { id } = patientFor(call, visit?.patientId ?? given.patientId);
    // event_id is the key that visitOf in conversationCards.ts looks for. No start is included, so
    // a card resolved from this data shows the visit's current time.
    const card = visit
      ? { event_id: visit.id }
      : { action_url: `https://example.com/book/${call.account.id}` };
    const { messageId } = post(call.world, id, {
      sender: 'platform',
      message: textOf(call, type, reminder.text),
      customType: reminder.card,
      data: JSON.stringify(card),
    });
    return { id: messageId };
  },

  'GET /api/profile/chat-enabled': ({ account }) => account.settings.chatFromProfile !== false,
  'PUT /api/profile/chat-enabled': ({ account, body }) => {
    const isEnabled = flag(fields(body, 'isEnabled').isEnabled, 'isEnabled');
    // The GET route reads a setting that was never stored as on, so switching off has to store an
    // explicit false.
    account.settings.chatFromProfile = isEnabled;
    return isEnabled;
  },
};
