import { equal } from '@wry/equality';

import { FormWarning } from '@/components/saving/tellFailedSave';
import { getISOString } from '@/core/dates';
import { loc } from '@/core/localisation';
import { messageOf } from '@/core/logger';
import { getStoreClient } from '@/store';
import { handleSaveEpisode } from '@/store/records/handleSaveEpisode';
import { GET_EPISODE_HISTORY } from '@/store/records/queries';
import type { Episode } from '@/store/records/types';

import { inTurn } from '../episodeChanges';
import {
  type EditorPlace,
  getFieldKey,
  SERVICES,
  type UnsavedEpisode,
  withChanges,
} from './unsavedEpisode';
import type { OpenedEpisode } from './useOpenedEpisode';

const isSame = (one: unknown, other: unknown) => equal(one ?? '', other ?? '');

/** How the server refuses the episode of a visit without any. */
const SERVICE_MISSING = 'toast-error-add-a-service-before';

function explain(failure: unknown): never {
  if (!messageOf(failure).includes(SERVICE_MISSING)) throw failure;
  throw new FormWarning(loc.t('toast_error_add_a_service_before_clinical_episode_related_to_ehr'));
}

/** Who has been told once that a text isn't what they have changed may replace it. */
function checkForOthers(unsaved: UnsavedEpisode, current: Episode) {
  const { values, replaced } = unsaved.read();
  const theirs = new Map(current.customFields?.map((field) => [getFieldKey(field), field.value]));
  const found = Object.keys(values).flatMap((key): [string, unknown][] => {
    const value = key === SERVICES ? current.serviceIds : theirs.get(key);
    return isSame(value, replaced[key]) || isSame(value, values[key]) ? [] : [[key, value]];
  });
  if (found.length === 0) return;
  unsaved.note({ replaced: { ...replaced, ...Object.fromEntries(found) } });
  throw new FormWarning(loc.t('episode_changed_meanwhile'));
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
  unsaved: UnsavedEpisode,
) {
  const patientId = record?.patientId ?? place.patientId;

  async function send(current?: Episode) {
    const { values, replaced, sentAs } = unsaved.read();
    const id = current?.id ?? sentAs?.id ?? (sentAs && (await findSent(patientId, sentAs.date)));
    const date = getISOString({ date: new Date() });
    if (!id) unsaved.note({ sentAs: { date } });

    const fields = current?.customFields?.length ? current.customFields : customFields;
    const savedId = await handleSaveEpisode({
      id,
      patientId,
      eventId: record?.eventId ?? place.eventId,
      serviceIds: (values[SERVICES] ?? current?.serviceIds ?? []) as number[],
      customFields: withChanges(fields, values),
      date,
    }).catch(explain);
    unsaved.note({ replaced: { ...replaced, ...values }, sentAs: { date, id: savedId } });
  }

  if (!record) return send();
  return inTurn({ episodeId: record.id, patientId }, async (readNow) => {
    const current = await readNow();
    checkForOthers(unsaved, current);
    await send(current);
  });
}
