/*
 * Serves the data around a single patient's conversation: session tokens, members, basic patient
 * details and the Main or Archived category. A patient passes patientFor before the chat is read
 * or changed; where the request names a channel instead, patientOf first turns that into a patient
 * id. Records are built afresh on each request, and olderRecord gives them in the older shape. The
 * category is the only part of a chat that these routes set.
 */
import { randomBytes } from 'node:crypto';
import { channelUrlOf, chatOf, membersOf, patientOf } from '../chat/channels';
import { nowIn } from '../data/time';
import type { Patient } from '../data/types';
import type { Call } from '../http/call';
import { fields, integer } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { patientFor } from './patientAccess';
import { fullName, visitsOf } from './patientRecord';

/**
 * The position is the number that clients send as conversationType, 0 for Main and 1 for Archived,
 * so reordering this list would change what their requests do.
 */
const categories = ['Main', 'Archived'] as const;

/**
 * Takes the first future visit in the order that visitsOf gives, so it is the nearest one only if
 * that order is by start.
 */
const nextVisit = (call: Call, { id }: Patient) =>
  visitsOf(call, id).find(({ start }) => start > nowIn(call.data))?.id ?? null;

/**
 * ownerId is matched against account ids; an owner without an account gives an empty name.
 */
const practiceName = ({ data }: Call, { ownerId }: Patient) =>
  Object.values(data.accounts).find(({ id }) => id === ownerId)?.name ?? '';

/** As the older service words it. */
function olderRecord(call: Call, patient: Patient) {
  const { patient: patientMember, practice } = membersOf(call.data, patient.id);
  const chat = chatOf(call.data, patient.id);
  const name = fullName(patient);
  return {
    channelUrl: channelUrlOf(patient.id),
    lastMessageReadByMpWeb: chat.readAt,
    members: [
      { id: practice, name: practiceName(call, patient) },
      { id: patientMember, name, patientId: patient.id },
    ],
    patientBasicInfo: {
      patientId: patient.id,
      patientProfileId: patient.id + 50_000,
      futureEventId: nextVisit(call, patient),
      canBookOnline: !patient.blocked,
      name,
      email: patient.email,
    },
  };
}

export const conversationRoutes: Routes = {
  'GET /api/chat/users/current-user/session-token': ({ data, account }) => {
    const sessionToken = randomBytes(16).toString('hex');
    data.chatTokens[sessionToken] = account.email;
    // One hour ahead on the data's clock, which clockOffset shifts from the machine's: with an
    // offset of 60,000 the expiry lies 61 real minutes ahead.
    return { sessionToken, expiresAt: Date.now() + data.clockOffset + 3_600_000 };
  },

  'GET /api/v2/chat/patients/{id}/migration-status': (call) => ({
    isMigratedToChatApp: !chatOf(call.data, patientFor(call, call.params.id).id).isOlder,
  }),
  'GET /api/v2/chat/patients/{id}/conversation': (call) => {
    const patient = patientFor(call, call.params.id);
    const members = membersOf(call.data, patient.id);
    const member = (name: string, providerId: string, type: string) => ({
      name,
      providerId,
      avatarUrl: null,
      type,
    });
    return {
      providerId: channelUrlOf(patient.id),
      lastReadBrowserPageAt: chatOf(call.data, patient.id).readAt,
      members: [
        member(practiceName(call, patient), members.practice, 'Doctor'),
        member(fullName(patient), members.patient, 'OnlinePatient'),
      ],
    };
  },
  'GET /api/v2/chat/patients/{id}/patient-data': (call) => {
    const patient = patientFor(call, call.params.id);
    return {
      patientId: patient.id,
      patientProfileId: patient.id + 50_000,
      fullName: fullName(patient),
      email: patient.email,
      canBookOnline: !patient.blocked,
      futureBookingId: nextVisit(call, patient),
    };
  },

  'GET /api/chat/patients/{id}/conversation': (call) =>
    olderRecord(call, patientFor(call, call.params.id)),
  'GET /api/chat/patients/conversation/provider-id/{url}': (call) =>
    olderRecord(call, patientFor(call, patientOf(call.params.url ?? ''))),

  'PUT /api/chat/patients/{id}/conversation': (call) => {
    const { conversationType } = fields(call.body, 'conversationType');
    // Another integer, such as 2 or -1, has no entry and yields undefined, which the next check
    // refuses.
    const category = categories[integer(conversationType, 'conversationType')];
    if (!category) throw badRequest('conversationType must be 0 or 1');
    const { id } = patientFor(call, call.params.id);
    chatOf(call.data, id).category = category;
    return { id };
  },
  'PUT /api/chat/patients/conversation/category': (call) => {
    const given = fields(call.body, 'conversationProviderId', 'category');
    const category = categories.find((each) => each === given.category);
    if (!category) throw badRequest('category must be Main or Archived');
    // The channel id merely names the patient; the result of patientOf must still pass patientFor
    // before the category changes.
    const { id } = patientFor(call, patientOf(String(given.conversationProviderId)));
    chatOf(call.data, id).category = category;
  },
};
