/*
 * Stores and lists the clinical episodes of patients. create and update read the body through
 * readEpisode, which returns checked values or throws before either writes. Access has two levels:
 * episodeFor puts the episode's patient through patientFor and is enough for reading one, while
 * ownEpisode, used for update and delete, also requires the account to be the episode's doctor. An
 * episode can belong to a visit: create notes its id on the visit, and delete clears it there.
 */
import type { CustomField, Episode } from '../data/types';
import type { Call } from '../http/call';
import {
  dateTime,
  type Fields,
  fields,
  find,
  integer,
  integers,
  list,
  paged,
} from '../http/checks';
import { badRequest, notAllowed, notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { newId } from './access';
import { settleAiNotes } from './aiRecording';
import { episodeRecord } from './episodeRecord';
import { patientFor } from './patientAccess';

const DOCTOR = 1;

/** Named by the query; the patient must be its own. */
export function episodeFor(call: Call, id: unknown, patientId?: unknown): Episode {
  const episode = find(call.data.episodes, id, 'Episode');
  patientFor(call, episode.patientId);
  // Without a patientId the comparison is skipped. Both sides become strings because the query
  // gives text and the episode a number.
  if (patientId && String(patientId) !== String(episode.patientId)) throw notFound('Episode');
  return episode;
}

function ownEpisode(call: Call, id: unknown): Episode {
  const episode = episodeFor(call, id, call.query.get('patientId'));
  // Compared with the account's id because create stores account.id as doctorId.
  if (episode.doctorId !== call.account.id) throw notAllowed();
  return episode;
}

/**
 * The second test catches an empty array, which is truthy but turns into ''. The number 0 and
 * false count as not filled too.
 */
const isFilled = ({ value }: CustomField) => Boolean(value) && String(value) !== '';

const episodesOf = (call: Call, patientId: number) =>
  Object.values(call.data.episodes).filter((episode) => episode.patientId === patientId);

function readFields(call: Call, value: unknown): CustomField[] {
  return list(value, 'customFields').map((entry) => {
    const given = fields(entry, 'label', 'type');
    // The notes of the assistant bring fields that have no id yet.
    const id = given.id ? integer(given.id, 'customFields.id') : newId(call.data);
    // The defaults come first so that the entry can override them; id comes last so that the
    // checked or new one wins over what the entry held.
    return { state: 1, sequenceNumber: 0, ...given, id } as CustomField;
  });
}

/** What the body leaves out stays. */
function readEpisode(call: Call, body: Fields, before?: Episode) {
  // A left-out or null eventId falls back to the stored one. If there is none either, visit stays
  // undefined and the visit checks below are skipped.
  const eventId = body.eventId ? integer(body.eventId, 'eventId') : (before?.eventId ?? null);
  const visit = eventId ? find(call.data.appointments, eventId, 'Appointment') : undefined;
  const patientId = integer(body.patientId ?? before?.patientId, 'patientId');
  if (visit && visit.patientId !== patientId) throw badRequest('The visit is another patient’s');
  if (visit && !visit.services.length) {
    throw badRequest('toast-error-add-a-service-before-clinical-episode-related-to-ehr');
  }
  return {
    patientId,
    eventId,
    date: dateTime(body.date ?? before?.date, 'date'),
    isDraft: body.isDraft === true,
    lastSavedDraft: body.lastSavedDraft ? dateTime(body.lastSavedDraft, 'lastSavedDraft') : null,
    customFields: readFields(call, body.customFields),
    serviceIds: body.serviceIds
      ? integers(body.serviceIds, 'serviceIds')
      : (before?.serviceIds ?? []),
    iaPrivateNotes: body.iaPrivateNotes
      ? (list(body.iaPrivateNotes, 'iaPrivateNotes') as Episode['iaPrivateNotes'])
      : (before?.iaPrivateNotes ?? []),
  };
}

function create(call: Call) {
  const { data, account } = call;
  if (account.userTypeId !== DOCTOR) throw notAllowed();
  const body = fields(call.body, 'patientId', 'customFields');
  patientFor(call, integer(body.patientId, 'patientId'));
  const read = readEpisode(call, body);
  // The 0 stands for no visit, which relies on no appointment having that id.
  const visit = data.appointments[read.eventId ?? 0];
  // Refused before the episode is stored, since a visit's episodeId can point to just one.
  if (visit?.episodeId) throw badRequest('The visit already has an episode');
  const episode: Episode = { id: newId(data), doctorId: account.id, ...read };
  data.episodes[episode.id] = episode;
  if (visit) visit.episodeId = episode.id;
  return { id: episode.id };
}

function update(call: Call) {
  const body = fields(call.body, 'id', 'customFields');
  const episode = ownEpisode(call, body.id);
  // readEpisode finishes or throws before anything is assigned. It returns neither id nor
  // doctorId, so an update cannot change those.
  Object.assign(episode, readEpisode(call, body, episode));
  return { id: episode.id };
}

function history(call: Call) {
  const { data, query } = call;
  const patient = patientFor(call, call.params.id);
  const fieldId = query.get('customFieldId');
  const episodes = episodesOf(call, patient.id)
    .filter(({ customFields }) =>
      fieldId
        ? customFields.some((field) => String(field.id) === fieldId && isFilled(field))
        : true,
    )
    .sort((a, b) => (a.date > b.date ? -1 : 1));
  // The list is already sorted newest first. It is a filtered copy, so reversing it in place
  // leaves the stored data alone.
  if (query.get('order') === 'asc') episodes.reverse();
  const {
    pageSize: _,
    page,
    ...answer
  } = paged(episodes, query, 0, {
    page: 'pageNumber',
    pageSize: 'pageSize',
  });
  const shown = page.map((episode) => episodeRecord(data, episode));
  // pageAmount counts the episodes on this page, not the pages: a last page with 3 episodes says
  // 3.
  return { id: null, ...answer, pageAmount: page.length, page: shown };
}

export const episodeRoutes: Routes = {
  'GET /api/v2/healthrecords': (call) => {
    const { data, query } = call;
    const episode = episodeFor(call, query.get('healthRecordId'), query.get('patientId'));
    // Runs before the record is built, so that changes it makes on the episode object reach the
    // answer.
    settleAiNotes(data, episode.id);
    return episodeRecord(data, episode);
  },
  'POST /api/v2/healthrecords': create,
  'PUT /api/v2/healthrecords': update,
  'DELETE /api/v2/healthrecords': (call) => {
    const { data } = call;
    const { id, eventId } = ownEpisode(call, call.query.get('healthRecordId'));
    delete data.episodes[id];
    const visit = data.appointments[eventId ?? 0];
    // Clears the link, as create would otherwise refuse a new episode for this visit.
    if (visit) visit.episodeId = null;
  },
  'GET /api/v2/patients/{id}/healthrecords': history,

  /** The fields that the patient's episodes use: the list can be filtered by them. */
  'GET /api/v2/healthrecords/fields': (call) => {
    const patient = patientFor(call, call.query.get('patientId'));
    const used = episodesOf(call, patient.id).flatMap(({ customFields }) =>
      customFields.filter(isFilled).map(({ id, label }): [number, string] => [id, label]),
    );
    // The Map keeps one entry per id, and the last label wins: [7, 'Weight'] and [7, 'Weight
    // (kg)'] give a single row labelled 'Weight (kg)'.
    return [...new Map(used)].map(([id, label]) => ({ id, label }));
  },
  'GET /api/healthrecords/configuration/fields': ({ data }) => ({
    customFields: data.episodeFields,
  }),
};
