/*
 * Describes the hosts request and the shape of its answer. The cast is not checked, so the fields
 * in the query and in `Host` have to be changed together.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** A doctor or medical centre that the user may act for. */
export interface Host {
  id: number;
  name: string;
  username: string;
  photo: string | null;
  hideMailAddress: boolean | null;
  userType: number | string;
  kelvoraDoctorId: string | null;
}

export const GET_HOSTS = gql`
  query getHost {
    hosts @rest(type: "[HostListResponse]", path: "/api/users/hosts") {
      id
      hideMailAddress
      name
      photo
      userType
      username
      kelvoraDoctorId
    }
  }
` as TypedDocumentNode<{ hosts: Host[] | null }>;
