/*
 * Holds two REST-backed queries with handwritten result types. The casts are not checked against
 * the selected fields, so both must be changed together.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

export interface Place {
  userOwnerId: number;
  name: string | null;
  facilityIds: number[] | null;
}

export const GET_PLACES = gql`
  query getPlaces {
    places
      @rest(
        type: "[Place]"
        path: "/api/facilities/places"
        kind: "reference"
        about: "schedules"
      ) {
      userOwnerId
      name
      facilityIds
    }
  }
` as TypedDocumentNode<{ places: Place[] | null }>;

/**
 * The id becomes part of the path, so an empty one would leave a gap in it; useFacilityPermissions
 * skips the query in that case.
 */
export const GET_PERMISSIONS = gql`
  query getPermissions($facilityId: String!) {
    getPermissions(facilityId: $facilityId)
      @rest(
        type: "Permissions"
        path: "/api/v3/facilities/{args.facilityId}/workers/permissions/me"
        endpoint: "marketplace"
        kind: "reference"
      ) {
      assigned_permissions
    }
  }
` as TypedDocumentNode<
  { getPermissions: { assigned_permissions: string[] | null } | null },
  { facilityId: string }
>;
