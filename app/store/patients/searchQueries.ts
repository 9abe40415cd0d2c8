/*
 * Searches patients by a filter in two ways, with the filter in the path or in a posted input, and
 * gets the same few name fields from both.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

import type { Patient } from './types';

/**
 * Fixed in the path of the first search; the paged one takes its size from the caller.
 */
export const SEARCH_PAGE_SIZE = 5;

type FoundPatients = {
  page: Pick<Patient, 'id' | 'fullName' | 'firstName' | 'lastName'>[] | null;
} | null;

/**
 * Plain text that is put into both documents before `gql` parses them. Keep it in step with
 * `FoundPatients`.
 */
const FOUND_PATIENTS = `
  page @type(name: "[Patient]") {
    id
    fullName
    firstName
    lastName
  }
`;

export const GET_PATIENTS_SEARCH_FILTER = gql`
  query getPatientsSearchFilter($filter: String) {
    getPatientsSearchFilter(filter: $filter)
      @rest(
        type: "PatientSearchFilter"
        path: "/api/patients?pageNumber=1&pageSize=${SEARCH_PAGE_SIZE}&filter={args.filter}"
      ) {
      ${FOUND_PATIENTS}
    }
  }
` as TypedDocumentNode<{ getPatientsSearchFilter: FoundPatients }, { filter?: string }>;

export const GET_PATIENTS_LIST_PAGED = gql`
  query getPatientsListPaged($input: getPatientsListPaged!) {
    getPatientsListPaged(input: $input)
      @rest(type: "PatientListPagedResponse", path: "/api/patients/pagedList", method: "POST") {
      ${FOUND_PATIENTS}
    }
  }
` as TypedDocumentNode<
  { getPatientsListPaged: FoundPatients },
  { input: { pageNumber: number; pageSize: number; filter?: string } }
>;
