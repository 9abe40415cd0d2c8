/*
 * Lists services in three shapes: all that the reachable schedules offer, those of one schedule in
 * their order, and those of one schedule with the terms of an insurance. Services don't know their
 * schedules; the link is the list of service ids in each schedule, and the first id there marks
 * the default.
 */
import type { Call } from '../http/call';
import type { Routes } from '../http/router';
import { scheduleFor, schedulesFor } from './access';

const offeredIn = (call: Call) => {
  const schedule = scheduleFor(call, call.params.id);
  // An id without a service is dropped, but the index still counts places in the schedule's list:
  // for [21, 99, 22] without a service 99, the entries have 0 and 2. If the first id is the one
  // dropped, no entry is the default.
  return schedule.serviceIds.flatMap((id, index) => {
    const service = call.data.services[id];
    return service ? [{ schedule, service, isDefault: index === 0, index }] : [];
  });
};

export const serviceRoutes: Routes = {
  'GET /api/services': (call) => {
    const { data, account } = call;
    const schedules = schedulesFor(call);
    // The insurance terms are taken out so that they don't reach the client with the rest, and the
    // colour scheme's id is replaced by its base colour.
    return Object.values(data.services).flatMap(({ colorSchemaId, insured: _, ...service }) => {
      const offered = schedules.filter(({ serviceIds }) => serviceIds.includes(service.id));
      // The empty array makes flatMap leave out a service that none of these schedules offers.
      if (!offered.length) return [];
      return {
        ...service,
        guiColor: data.colorSchemas[colorSchemaId]?.baseColor,
        status: 1,
        schedules: offered.map(({ id, doctorId, details }) => ({
          id,
          name: details.name,
          userId: doctorId,
          permissionLevel: 3,
        })),
        kelvoraServiceDictionaryId: 3000 + service.id,
        isOwner: true,
        ownerName: account.name,
        ownerId: account.id,
        isDefaultBaseService: false,
        serviceBase: null,
      };
    });
  },
  'GET /api/v2/schedules/{id}/serviceschedules': (call) =>
    offeredIn(call).map(({ schedule, service, isDefault, index }) => ({
      // The periods of a week name services by this id.
      id: service.id,
      serviceId: service.id,
      scheduleId: schedule.id,
      externalId: null,
      duration: service.duration,
      price: service.price,
      priceFrom: false,
      showOnline: true,
      isDefault,
      serviceName: service.name,
      isUsed: true,
      kelvoraServiceDictionaryId: 3000 + service.id,
      isOwner: true,
      ownerName: call.account.name,
      description: '',
      displayOrder: index,
      isFeatured: isDefault,
      serviceScheduleInsurances: [],
    })),
  'GET /api/v3/schedules/{id}/services': (call) => {
    // Without an insurance in the query this reads key 0; as nothing is expected there, each
    // service then comes back once, for those who pay themselves.
    const insurance = call.data.insurances[call.query.get('insuranceId') || 0];
    return offeredIn(call).flatMap(({ service, isDefault }) => {
      const { id, name, duration, price, insured } = service;
      const usual = {
        id,
        name,
        duration,
        price,
        isDefault,
        isFeatured: isDefault,
        insuranceId: null,
        insuranceName: null,
        selfPayer: true,
      };
      // Unset also when the insurance is known but this service has no terms with it, and then
      // just the usual offer is given.
      const terms = insurance && insured?.[insurance.id];
      if (!terms) return [usual];
      const { id: insuranceId, name: insuranceName } = insurance;
      // The insured offer comes first and the usual one follows, both under the same service id.
      // The terms are spread over the usual values: if they hold a price of 20 for a service of
      // 60, the two entries cost 20 and 60. Clients can tell them apart by selfPayer.
      return [{ ...usual, ...terms, insuranceId, insuranceName, selfPayer: false }, usual];
    });
  },
};
