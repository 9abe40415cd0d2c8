import { InMemoryCache } from '@apollo/client';

/** Tells after each change, so that a copy can be kept on the device. */
export class StoreCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches(options);
    this.onChange?.();
  }
}

export const createCache = () =>
  new StoreCache({
    typePolicies: {
      // The same service is an entry of its own for each insurance and duration.
      ScheduleService: { keyFields: ['id', 'insuranceId', 'duration'] },
      // Their ids say which day or patient they are about; each schedule and visit has its own.
      ScheduleWorkPeriod: { keyFields: false },
      PatientCheckInReport: { keyFields: false },
    },
  });

export const cache = createCache();
