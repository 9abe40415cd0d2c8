import { useState } from 'react';

import { isNetworkError, messageOf } from '@/core/logger';
import { useQuery } from '@/store';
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

type Answer<Data> = Pick<ReturnType<typeof useQuery<Data>>, 'data' | 'previousData' | 'error'>;

/** Without a connection it is the copy that the device has kept: a save compares it with the server's. */
const read = <Data>({ data, previousData, error }: Answer<Data>) =>
  data ?? (isNetworkError(messageOf(error)) ? previousData : undefined);

/**
 * What the editor begins with, as the server knows it now. Without it there is nothing to edit, and the
 * screen closes.
 */
export function useOpenedEpisode({ patientId, ehrId }: EditorPlace): OpenedEpisode | undefined {
  const configuration = useQuery(GET_EHR_FIELDS);
  const serviceList = useQuery(GET_SERVICES_LIST);
  const episode = useQuery(GET_EPISODE, {
    variables: { id: ehrId ?? 0, patientId },
    skip: !ehrId,
  });
  const [opened, setOpened] = useState<OpenedEpisode>();

  const configured = read(configuration)?.episodeFields?.customFields;
  const services = read(serviceList)?.getServicesList;
  const record = read(episode)?.getPatientEpisode ?? undefined;
  const isAsking = configuration.loading || serviceList.loading || episode.loading;
  const isComplete = configured && services && (!ehrId || record);
  const hasFailed = !opened && !isAsking && !isComplete;

  useLeaveAfterFailure(hasFailed, configuration.error ?? serviceList.error ?? episode.error);

  if (!opened && !isAsking && isComplete) {
    const own = record?.customFields;
    setOpened({ record, services, customFields: own?.length ? own : configured });
  }
  return opened;
}
