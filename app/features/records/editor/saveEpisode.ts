/*
 * Saves an attempt from the editor as a new episode or as a change of an existing one. For an
 * existing one it takes its turn, reads the episode as it is now, lets `withOthers` weigh the
 * attempt against it and puts the outcome into the current fields. `saveRecord` then creates or
 * changes through `handleSaveEpisode`. Two kinds of failure become warnings in the doctor's
 * language; others are thrown on as they came.
 */
import type { Attempt } from '@/components/saving/attempt';
import { withOthers } from '@/components/saving/othersChange';
import { saveRecord } from '@/components/saving/saveRecord';
import { FormWarning } from '@/components/saving/tellFailedSave';
import { getISOString } from '@/core/dates';
import { loc } from '@/core/localisation';
import { isNotFound, messageOf } from '@/core/logger';
import { askNow } from '@/store/askNow';
import { GET_EPISODE_HISTORY } from '@/store/records/queries';
import type { Episode } from '@/store/records/types';

import { inTurn } from '../episodeChanges';
import {
  type EditorPlace,
  type EpisodeValues,
  getFieldKey,
  getFieldValues,
  type SentEpisode,
  withChanges,
} from './episodeText';
import { readWords } from './fieldWords';
import { type EpisodeToSave, handleSaveEpisode } from './handleSaveEpisode';
import type { OpenedEpisode } from './useOpenedEpisode';

/** How the server refuses the episode of a visit without any. */
const SERVICE_MISSING = 'toast-error-add-a-service-before';

/**
 * Never returns, so a `catch` with it still rejects and the save can't pass for done.
 */
function explain(failure: unknown): never {
  if (!messageOf(failure).includes(SERVICE_MISSING)) throw failure;
  throw new FormWarning(loc.t('toast_error_add_a_service_before_clinical_episode_related_to_ehr'));
}

function explainMissing(failure: unknown): never {
  throw isNotFound(failure) ? new FormWarning(loc.t('episode_deleted_meanwhile')) : failure;
}

/** The patient's episodes of that moment. */
async function findAlike({ patientId, date }: EpisodeToSave) {
  // Looks only at the first page, 15 episodes in descending order.
  const { getEpisodeHistory } = await askNow(GET_EPISODE_HISTORY, {
    patientId,
    params: { pageNumber: 0, pageSize: 15, order: 'desc' },
  });
  // Compares beginnings, so a date that the server gives back with more digits or a zone at its
  // end still matches.
  return (getEpisodeHistory?.page ?? [])
    .filter((episode) => episode.date?.startsWith(date))
    .map(({ id }) => id);
}

/** Brings what was changed to the server; all else stays as it is there now. */
export async function saveEpisode(
  place: EditorPlace,
  { record, customFields, services }: OpenedEpisode,
  attempt: Attempt<EpisodeValues, SentEpisode>,
) {
  // An opened record's own patient goes before the one the screen was given.
  const patientId = record?.patientId ?? place.patientId;

  async function send(changes: Partial<EpisodeValues>, current?: Episode) {
    // The server's fields are the base, so those not changed here keep their present values. If it
    // has none, the fields the editor was opened with are used.
    const fields = current?.customFields?.length ? current.customFields : customFields;
    // An emptied choice of services is sent as empty: `??` passes over only null and undefined, so
    // [] doesn't fall back to the current ids.
    const episode = {
      patientId,
      eventId: record?.eventId ?? place.eventId,
      serviceIds: changes.services ?? current?.serviceIds ?? [],
      customFields: withChanges(fields, changes),
      date: getISOString({ date: new Date() }),
    };
    await saveRecord(episode, attempt, {
      id: current?.id,
      findAlike,
      create: handleSaveEpisode,
      change: (id, changed) => handleSaveEpisode({ ...changed, id }),
    }).catch(explain);
  }

  // A new episode has nothing on the server to compare with.
  if (!record) return send(attempt.changes);
  return inTurn({ episodeId: record.id, patientId }, async (readNow) => {
    // Read within the turn, not before it, so that the comparison uses the state left by earlier
    // turns.
    const current = await readNow();
    const fields = current.customFields ?? [];
    const nameServices = (ids: readonly number[]) =>
      services.filter(({ id }) => ids.includes(id)).map(({ name }) => name);

    function describe(name: string, value: unknown) {
      const field = fields.find((each) => getFieldKey(each) === name);
      return field
        ? `${field.label}: ${readWords(field, value)}`
        : `${loc.t('visits_report_results_services')}: ${nameServices(value as number[])}`;
    }
    // Uses the same keys as the attempt's changes: `services` beside the field keys.
    const theirs = { services: current.serviceIds ?? [], ...getFieldValues(fields) };
    await send(withOthers(attempt, theirs, { describe }), current);
  }).catch(explainMissing);
}
