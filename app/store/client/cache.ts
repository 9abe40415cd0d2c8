import { type FieldPolicy, InMemoryCache } from '@apollo/client';
import { equal } from '@wry/equality';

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

const KEPT_RANGES = 3;

interface KeptRange {
  args: unknown;
  answer: unknown;
}

/** The calendar shows the last ranges at once; a year of them would burden each start and each write. */
const lastRanges: FieldPolicy<KeptRange[], unknown, unknown> = {
  keyArgs: false,
  read: (ranges, { args }) => ranges?.find((range) => equal(range.args, args))?.answer,
  merge: (ranges = [], answer, { args }) =>
    [{ args, answer }, ...ranges.filter((range) => !equal(range.args, args))].slice(0, KEPT_RANGES),
};

export const createCache = () =>
  new StoreCache({
    typePolicies: {
      Query: { fields: { calendarEvents: lastRanges } },
      // The same service is an entry of its own for each insurance and duration.
      ScheduleService: { keyFields: ['id', 'insuranceId', 'duration'] },
      // Their ids say which day or patient they are about; each schedule and visit has its own.
      ScheduleWorkPeriod: { keyFields: false },
      PatientCheckInReport: { keyFields: false },
    },
  });

export const cache = createCache();
