/*
 * Gathers what an episode editor starts from: the configured fields, the services and, for an
 * existing episode, its record. Each is requested on its own and then joined, and the caller gets
 * undefined until the join has data. A failure of the join goes to the leaving hook, not to the
 * caller.
 */
import { fetchedTogether } from '@/components/fetched/fetchedTogether';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { GET_EHR_FIELDS, GET_EPISODE } from '@/store/records/queries';
import type { CustomField, Episode } from '@/store/records/types';
import { GET_SERVICES_LIST } from '@/store/services/queries';
import type { Service } from '@/store/services/types';

import { useLeaveAfterFailure } from '../useLeaveAfterFailure';
import type { EditorPlace } from './episodeText';

export interface OpenedEpisode {
  /** None for a new one. */
  record?: Episode;
  customFields: readonly CustomField[];
  services: readonly Service[];
}

/**
 * What the editor begins with, as the server knows it now. Without it there is nothing to edit, and the
 * screen closes.
 */
export function useOpenedEpisode({ patientId, ehrId }: EditorPlace): OpenedEpisode | undefined {
  const configured = useFreshAnswer(GET_EHR_FIELDS, {
    select: ({ episodeFields }) => episodeFields?.customFields ?? undefined,
    isKeptEnough: true,
  });
  const services = useFreshAnswer(GET_SERVICES_LIST, {
    select: ({ getServicesList }) => getServicesList ?? undefined,
    isKeptEnough: true,
  });
  const record = useFreshAnswer(GET_EPISODE, {
    variables: { id: ehrId ?? 0, patientId },
    skip: !ehrId,
    select: ({ getPatientEpisode }) => getPatientEpisode ?? undefined,
    isKeptEnough: true,
  });
  // The record takes part only when there is an ehrId, since its query is otherwise skipped and
  // has no answer to wait for.
  const opened = fetchedTogether({ configured, services, ...(ehrId && { record }) });
  const hasFailed = opened.status === 'failed';
  useLeaveAfterFailure(hasFailed, hasFailed && opened.failure);

  if (!opened.data) return undefined;
  // The episode's own fields come first. A missing list and an empty one both fall back to the
  // configured fields, so a record with [] still opens with something to fill in.
  const own = record.data?.customFields;
  return {
    record: record.data,
    services: opened.data.services,
    customFields: own?.length ? own : opened.data.configured,
  };
}
