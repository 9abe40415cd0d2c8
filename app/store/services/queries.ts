import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { BookableService, ScheduleServiceSettings, Service } from './types';

export const GET_SERVICES_LIST = gql`
  query getServicesList {
    getServicesList @rest(type: "[ServiceListResponse]", path: "/api/services", kind: "reference") {
      id
      name
      duration
      price
      guiColor
      status
      schedules @type(name: "[Schedule]") {
        id
        name
        userId
        permissionLevel
      }
      kelvoraServiceDictionaryId
      isOwner
      ownerName
      ownerId
      isDefaultBaseService
      serviceBase
    }
  }
` as TypedDocumentNode<{ getServicesList: Service[] | null }>;

/**
 * With `scheduleId` 12 the path becomes `/api/v2/schedules/12/serviceschedules`. The variable is
 * required, so a caller that has no schedule yet must skip the query.
 */
export const GET_SCHEDULE_SERVICES_LIST = gql`
  query getScheduleServicesList($scheduleId: Int!) {
    getScheduleServicesList(scheduleId: $scheduleId)
      @rest(
        type: "[ServiceScheduleListResponse]"
        path: "/api/v2/schedules/{args.scheduleId}/serviceschedules"
        about: "schedules"
      ) {
      id
      serviceId
      scheduleId
      externalId
      duration
      price
      priceFrom
      showOnline
      isDefault
      serviceName
      isUsed
      kelvoraServiceDictionaryId
      isOwner
      ownerName
      description
      displayOrder
      isFeatured
      serviceScheduleInsurances
    }
  }
` as TypedDocumentNode<
  { getScheduleServicesList: ScheduleServiceSettings[] | null },
  { scheduleId: number }
>;

/** A service stands once for each insurance and duration under which it is offered. */
export const GET_SCHEDULE_SERVICES_FOR_EDITION = gql`
  query getScheduleServicesForEdition($scheduleId: Int!, $insuranceId: Int) {
    services(scheduleId: $scheduleId, insuranceId: $insuranceId)
      @rest(
        type: "[ScheduleService]"
        path: "/api/v3/schedules/{args.scheduleId}/services?insuranceId={args.insuranceId}"
        kind: "uncached"
        about: "schedules"
      ) {
      id
      name
      duration
      price
      isDefault
      isFeatured
      insuranceId
      insuranceName
      selfPayer
    }
  }
` as TypedDocumentNode<
  { services: BookableService[] | null },
  { scheduleId: number; insuranceId?: number }
>;
