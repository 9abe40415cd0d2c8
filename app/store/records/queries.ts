/*
 * Queries for episodes: the fields that a new one starts with, a single one, a patient's history
 * by the page, and the sections found by a search. Those that read a patient's data are about
 * "episodes", which the saving and deleting mutations name as changed. The configuration of fields
 * has no such subject, so an episode's change doesn't concern it.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type {
  CustomField,
  Episode,
  EpisodeHistoryVariables,
  EpisodePage,
  EpisodeSection,
} from './types';

/** The fields that a new episode has. */
export const GET_EHR_FIELDS = gql`
  query getEpisodeFields {
    episodeFields
      @rest(type: "EpisodeFieldsResponse", path: "/api/healthrecords/configuration/fields") {
      customFields
    }
  }
` as TypedDocumentNode<{ episodeFields: { customFields: CustomField[] | null } | null }>;

/**
 * `customFields`, `iaPrivateNotes`, `event`, `files` and `versions` are asked for without a
 * selection of their own, so their nested data comes whole. This matters for saving: the server
 * gets back all members of a custom field, and a selection that listed some would lose the others.
 * The patient's id is part of the path and has to be given with the episode's.
 */
export const GET_EPISODE = gql`
  query getPatientEpisode($id: Int!, $patientId: Int!) {
    getPatientEpisode(id: $id, patientId: $patientId)
      @rest(
        type: "PatientHealthRecord"
        path: "/api/v2/healthrecords?healthRecordId={args.id}&patientId={args.patientId}"
        about: "episodes"
      ) {
      id
      date
      isDraft
      lastSavedDraft
      eventId
      patientId
      customFields
      serviceIds
      serviceNames
      iaPrivateNotes
      doctorFullName
      event
      files
      invoicesIds
      versions
    }
  }
` as TypedDocumentNode<{ getPatientEpisode: Episode | null }, { id: number; patientId: number }>;

/** Never kept: whole episodes by the page are more than a device should hold. */
export const GET_EPISODE_HISTORY = gql`
  query getEpisodeHistory($patientId: Int!, $params: JSON) {
    getEpisodeHistory(patientId: $patientId, params: $params)
      @rest(
        type: "PatientHealthRecord"
        path: "/api/v2/patients/{args.patientId}/healthrecords?{args.params}"
        kind: "uncached"
        about: "episodes"
      ) {
      id
      firstPage
      lastPage
      pagesAmount
      pageNumber
      pageAmount
      total
      page
    }
  }
` as TypedDocumentNode<{ getEpisodeHistory: EpisodePage | null }, EpisodeHistoryVariables>;

/**
 * The type requires `search`, though the operation itself would allow null. To list sections
 * without a search, pass an empty string, which leaves `search=` at the end of the path.
 */
export const GET_EPISODE_SECTIONS = gql`
  query getEpisodeSections($patientId: Int!, $search: String) {
    getEpisodeSections(patientId: $patientId, search: $search)
      @rest(
        type: "[PatientHealthRecordSections]"
        path: "/api/v2/healthrecords/fields?patientId={args.patientId}&search={args.search}"
        about: "episodes"
      ) {
      id
      label
    }
  }
` as TypedDocumentNode<
  { getEpisodeSections: EpisodeSection[] | null },
  { patientId: number; search: string }
>;
