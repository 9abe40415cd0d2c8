/*
 * Reads reviews page by page for a doctor or a clinic, one review by its id, and the addresses to
 * filter by. The three queries for reviews build their selections from the same two strings, so a
 * review has the same fields whichever query brought it. The casts to TypedDocumentNode aren't
 * checked against the selections, so a field added here must be added to the types by hand, and
 * the reverse.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { Review, ReviewAddress, ReviewsPage, ReviewsRequest } from './types';

/**
 * Plain text put into the documents below, not a GraphQL fragment. The answer and the signature
 * are objects selected without sub-fields, so only the Review type tells what is inside them.
 */
const REVIEW = `
  id
  comment
  opinion_date
  opinion_answer
  is_reported
  signature_data
  can_be_answered
  opinion_rating
` as const;

const REVIEWS = `
  page
  pages
  _items {
    ${REVIEW}
  }
` as const;

export const GET_DOCTOR_OPINIONS_LIST = gql`
  query getOpinionsList($doctorId: String!, $extraArgs: JSON) {
    opinions(doctorId: $doctorId, extraArgs: $extraArgs)
      @rest(
        type: "Opinions"
        endpoint: "marketplace"
        path: "/api/v3/doctor/{args.doctorId}/opinions-management?{args.extraArgs}"
        about: "reviews"
      ) {
      ${REVIEWS}
    }
  }
` as TypedDocumentNode<
  { opinions: ReviewsPage | null },
  { doctorId: string; extraArgs: ReviewsRequest }
>;

/**
 * Gives its result under the same name and type as the doctor's list, so a screen can read
 * data.opinions from either.
 */
export const GET_FACILITY_OPINIONS_LIST = gql`
  query getFacilityOpinionsList($facilityId: String!, $extraArgs: JSON) {
    opinions(facilityId: $facilityId, extraArgs: $extraArgs)
      @rest(
        type: "Opinions"
        endpoint: "marketplace"
        path: "/api/v3/facilities/{args.facilityId}/opinions-management?{args.extraArgs}"
        about: "reviews"
      ) {
      ${REVIEWS}
    }
  }
` as TypedDocumentNode<
  { opinions: ReviewsPage | null },
  { facilityId: string; extraArgs: ReviewsRequest }
>;

/**
 * Needs the doctor as well as the review: doctor "12" and review 7 give
 * /api/v3/doctor/12/opinions-management/opinion/7.
 */
export const GET_OPINION_BY_ID = gql`
  query getOpinionById($doctorId: String!, $opinionId: Int!) {
    opinion(doctorId: $doctorId, opinionId: $opinionId)
      @rest(
        type: "GetOpinionById"
        endpoint: "marketplace"
        path: "/api/v3/doctor/{args.doctorId}/opinions-management/opinion/{args.opinionId}"
        about: "reviews"
      ) {
      ${REVIEW}
    }
  }
` as TypedDocumentNode<{ opinion: Review | null }, { doctorId: string; opinionId: number }>;

/** The addresses by which a doctor's reviews can be filtered. */
export const GET_FILTERS_DATA = gql`
  query getOpinionsFiltersData($doctorId: String!) {
    filtersData(doctorId: $doctorId)
      @rest(
        type: "OpinionsFiltersData"
        endpoint: "marketplace"
        path: "/api/v3/doctor/{args.doctorId}/opinions-management/filter-data/addresses"
        kind: "reference"
        about: "reviews"
      ) {
      _items {
        id
        name
        street
        city
        is_online_only
      }
    }
  }
` as TypedDocumentNode<{ filtersData: { _items: ReviewAddress[] } | null }, { doctorId: string }>;
