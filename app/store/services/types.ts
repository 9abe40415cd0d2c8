/*
 * Gives the row types for the three service queries. The fields pass through `Nullable`, while
 * `id` is declared apart as a plain number, so a row can be identified even when the rest is
 * empty.
 */
import type { Nullable } from '../nullable';

/** A kind of visit that the practice offers. */
export interface Service
  extends Nullable<{
    name: string;
    duration: number;
    price: number;
    guiColor: string;
    status: number;
    /**
     * These rows are wrapped too, so a schedule's `id` goes through `Nullable`, unlike the
     * service's own.
     */
    schedules: Nullable<{ id: number; name: string; userId: number; permissionLevel: number }>[];
    kelvoraServiceDictionaryId: number;
    isOwner: boolean;
    ownerName: string;
    ownerId: number;
    isDefaultBaseService: boolean;
    serviceBase: unknown;
  }> {
  id: number;
}

/** A service as it is set up on one schedule; `id` belongs to the pair. */
export interface ScheduleServiceSettings
  extends Nullable<{
    /**
     * Service 5 on two schedules gives two rows with this value 5 but different `id`s.
     */
    serviceId: number;
    scheduleId: number;
    externalId: string;
    duration: number;
    price: number;
    priceFrom: boolean;
    showOnline: boolean;
    isDefault: boolean;
    serviceName: string;
    isUsed: boolean;
    kelvoraServiceDictionaryId: number;
    isOwner: boolean;
    ownerName: string;
    description: string;
    displayOrder: number;
    isFeatured: boolean;
    /**
     * Must be narrowed before use, as its shape isn't typed.
     */
    serviceScheduleInsurances: unknown;
  }> {
  id: number;
}

/**
 * One service can fill several rows: two insurances at 20 and 30 minutes give up to four. Tell
 * rows apart by `insuranceId` and `duration` too.
 */
export interface BookableService
  extends Nullable<{
    name: string;
    duration: number;
    price: number;
    isDefault: boolean;
    isFeatured: boolean;
    insuranceId: number;
    insuranceName: string;
    selfPayer: boolean;
  }> {
  id: number;
}
