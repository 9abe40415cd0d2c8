import { InMemoryCache } from '@apollo/client';

import { GET_COUNTRY_CODE } from '@/core/markets';

/** Tells after each change, so that a copy can be kept on the device. */
export class StoreCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches(options);
    this.onChange?.();
  }

  /** The market stays, since every request goes there. */
  override async reset(options?: Parameters<InMemoryCache['reset']>[0]) {
    const market = this.readQuery({ query: GET_COUNTRY_CODE });
    await super.reset(options);
    if (market) this.writeQuery({ query: GET_COUNTRY_CODE, data: market });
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
