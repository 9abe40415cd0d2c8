import type { TypedDocumentNode } from '@apollo/client';

import { useFetched } from '@/components/fetched/useFetched';
import { loc } from '@/core/localisation';
import { explainMissing } from '@/features/patients/shared/PatientMissing';
import { useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

import {
  GET_CHAT_CONVERSATION_DATA,
  GET_CHAT_MIGRATION_STATUS,
  GET_CHAT_PATIENT_DATA,
  GET_CONVERSATION_DATA,
  GET_CONVERSATION_DATA_BY_PROVIDER_ID,
  type OlderConversation,
} from '../requests/queries';

export interface Conversation {
  /** How the chat service calls the conversation, and in it the practice. */
  channelUrl: string;
  userId: string;
  /** Up to when the patient has read elsewhere, in ms. */
  readAt: number;
  patient?: ChatPatient;
}

export interface ChatPatient {
  patientId: number;
  /** Only patients with an account of their own have one. */
  patientProfileId?: number | null;
  fullName: string;
  futureBookingId?: number | null;
  canBookOnline?: boolean | null;
}

export interface Wanted {
  patientId: number;
  /** The channel, where the list of conversations knows it. */
  providerId?: string;
}

type Needs = Pick<ReturnType<typeof useQuery>, 'loading' | 'error' | 'refetch'>;

/**
 * A patient's conversation, from whichever service holds it. Nobody writes to someone without a name: where
 * the screen knows none, it comes first.
 */
export function useConversation(wanted: Wanted, isNamed: boolean) {
  const { patientId } = wanted;
  const migration = useQuery(GET_CHAT_MIGRATION_STATUS, {
    variables: { patientId },
    skip: !patientId,
  });
  const isMigrated = migration.data?.getMigrationStatus?.isMigratedToChatApp;
  const newer = useNewerConversation(patientId, isNamed, isMigrated !== true, migration);
  const older = useOlderConversation(wanted, isMigrated !== false, migration);
  return {
    conversation: isMigrated === false ? older : newer,
    /** Why there is nobody to write to; also where the device still remembers the patient. */
    missing: patientId ? explainMissing(migration.error) : loc.t('patient_not_found'),
  };
}

const practiceTypes = ['Doctor', 'Clinic'];

function useNewerConversation(patientId: number, isNamed: boolean, skip: boolean, needs: Needs) {
  const variables = { patientId };
  const patientQuery = useQuery(GET_CHAT_PATIENT_DATA, { variables, skip });
  const record = patientQuery.data?.getChatPatientData;
  const patient = record ? { ...record, patientId, fullName: record.fullName ?? '' } : undefined;

  return useFetched(GET_CHAT_CONVERSATION_DATA, {
    variables,
    skip: skip || !(isNamed || record),
    needs: skip ? needs : patientQuery,
    select({ getChatConversationData: found }): Conversation | undefined {
      const practice = found?.members?.find(({ type }) => practiceTypes.includes(type));
      if (!found?.providerId) return undefined;
      return {
        channelUrl: found.providerId,
        userId: practice?.providerId ?? '',
        readAt: found.lastReadBrowserPageAt ?? 0,
        patient,
      };
    },
  });
}

function useOlderConversation({ patientId, providerId }: Wanted, skip: boolean, needs: Needs) {
  const canAskByChannel = useUnleashFeatureToggle(
    UNLEASH_REGISTRY.ChatUseProviderIdInConversationList,
  );
  const isByChannel = canAskByChannel && Boolean(providerId);
  const document = (
    isByChannel ? GET_CONVERSATION_DATA_BY_PROVIDER_ID : GET_CONVERSATION_DATA
  ) as TypedDocumentNode<{ getConversationData: OlderConversation | null }>;

  return useFetched(document, {
    variables: isByChannel ? { providerId } : { patientId },
    skip,
    needs,
    select({ getConversationData: found }): Conversation | undefined {
      const { patientId: foundId, name, futureEventId, ...rest } = found?.patientBasicInfo ?? {};
      // A channel that the list gave may belong to another patient by now.
      if (!found?.channelUrl || (foundId && foundId !== patientId)) return undefined;
      const practice = found.members?.find((each) => !each.patientId && !each.patientProfileId);
      return {
        channelUrl: found.channelUrl,
        userId: practice?.id ?? '',
        readAt: found.lastMessageReadByMpWeb ?? 0,
        patient: { ...rest, patientId, fullName: name ?? '', futureBookingId: futureEventId },
      };
    },
  });
}
