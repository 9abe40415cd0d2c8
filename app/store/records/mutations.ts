/*
 * Mutations that create, change and delete an episode, through one path with different HTTP
 * methods. Each names both "episodes" and "visits" as changed, since a visit carries its episode's
 * id and date.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { EpisodeInput } from './types';

/**
 * Saving answers with no more than the id, which for a new episode is the one way to learn it.
 */
type SavedEpisode = { updateEpisode: { id: number } | null };

export const CREATE_EPISODE = gql`
  mutation UpdateEpisode($input: episodeSaveRequest!) {
    updateEpisode(input: $input)
      @rest(
        type: "PatientEHR"
        path: "/api/v2/healthrecords"
        method: "POST"
        changes: "episodes visits"
      ) {
      id
    }
  }
` as TypedDocumentNode<SavedEpisode, { input: EpisodeInput }>;

/**
 * Shares its operation name and path with `CREATE_EPISODE`; the method and the required `id` in
 * the input make it a change. The path holds no id, so the input must.
 */
export const UPDATE_EPISODE = gql`
  mutation UpdateEpisode($input: episodeSaveRequest!) {
    updateEpisode(input: $input)
      @rest(
        type: "PatientEHR"
        path: "/api/v2/healthrecords"
        method: "PUT"
        changes: "episodes visits"
      ) {
      id
    }
  }
` as TypedDocumentNode<SavedEpisode, { input: EpisodeInput & { id: number } }>;

/**
 * Both ids travel in the query string, so the patient must be given along with the episode: 5 and
 * 9 give `healthRecordId=5&patientId=9`.
 */
export const DELETE_EPISODE = gql`
  mutation deleteEpisode($healthRecordId: string!, $patientId: string) {
    deleteEpisode(healthRecordId: $healthRecordId, patientId: $patientId)
      @rest(
        type: "PatientEHRDeleteResponse"
        path: "/api/v2/healthrecords?healthRecordId={args.healthRecordId}&patientId={args.patientId}"
        method: "DELETE"
        changes: "episodes visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { healthRecordId: number; patientId: number }>;
