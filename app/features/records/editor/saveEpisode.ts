import { withOthers } from '@/components/saving/othersChange';
import { FormWarning } from '@/components/saving/tellFailedSave';
import type { Attempt } from '@/components/saving/useSavedForm';
import { getISOString } from '@/core/dates';
import { loc } from '@/core/localisation';
import { isNotFound, messageOf } from '@/core/logger';
import { getStoreClient } from '@/store';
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
import { handleSaveEpisode } from './handleSaveEpisode';
import type { OpenedEpisode } from './useOpenedEpisode';

/** How the server refuses the episode of a visit without any. */
const SERVICE_MISSING = 'toast-error-add-a-service-before';

function explain(failure: unknown): never {
  if (!messageOf(failure).includes(SERVICE_MISSING)) throw failure;
  throw new FormWarning(loc.t('toast_error_add_a_service_before_clinical_episode_related_to_ehr'));
}

function explainMissing(failure: unknown): never {
  throw isNotFound(failure) ? new FormWarning(loc.t('episode_deleted_meanwhile')) : failure;
}

/** A new episode whose answer was lost is there already: sent again, it would be there twice. */
async function findSent(patientId: number, date: string) {
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_EPISODE_HISTORY,
    variables: { patientId, params: { pageNumber: 0, pageSize: 15, order: 'desc' } },
    fetchPolicy: 'no-cache',
  });
  return data?.getEpisodeHistory?.page?.find((episode) => episode.date?.startsWith(date))?.id;
}

/** Brings what was changed to the server; all else stays as it is there now. */
export async function saveEpisode(
  place: EditorPlace,
  { record, customFields }: OpenedEpisode,
  attempt: Attempt<EpisodeValues, SentEpisode>,
) {
  const patientId = record?.patientId ?? place.patientId;
  const { changes, sent, noteSent } = attempt;

  async function send(current?: Episode) {
    const id = current?.id ?? sent?.id ?? (sent && (await findSent(patientId, sent.date)));
    const date = getISOString({ date: new Date() });
    if (!id) noteSent({ date });

    const fields = current?.customFields?.length ? current.customFields : customFields;
    const savedId = await handleSaveEpisode({
      id,
      patientId,
      eventId: record?.eventId ?? place.eventId,
      serviceIds: changes.services ?? current?.serviceIds ?? [],
      customFields: withChanges(fields, changes),
      date,
    }).catch(explain);
    noteSent({ date, id: savedId });
  }

  if (!record) return send();
  return inTurn({ episodeId: record.id, patientId }, async (readNow) => {
    const current = await readNow();
    const fields = current.customFields ?? [];
    const theirs = { services: current.serviceIds ?? [], ...getFieldValues(fields) };
    withOthers(attempt, theirs, {
      describe: (name) =>
        fields.find((field) => getFieldKey(field) === name)?.label ??
        loc.t('visits_report_results_services'),
    });
    await send(current);
  }).catch(explainMissing);
}
