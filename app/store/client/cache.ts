import { type FieldPolicy, InMemoryCache } from '@apollo/client';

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

/**
 * The answers of the last ranges, by what was asked. A year of them would burden each start, and each
 * writing of the device's copy.
 */
const lastRanges: FieldPolicy<Record<string, unknown>, unknown, unknown> = {
  keyArgs: false,
  read: (answers, { args }) => answers?.[JSON.stringify(args)],
  merge(answers, answer, { args }) {
    const asked = JSON.stringify(args);
    const others = Object.entries(answers ?? {}).filter(([key]) => key !== asked);
    return Object.fromEntries([...others, [asked, answer]].slice(-KEPT_RANGES));
  },
};

/** The times are those of the question, which is new at each opening of a patient's page. */
const visitsByPage: FieldPolicy = {
  keyArgs: ['patientId', 'extraArgs', ['page', 'pageSize', 'notCanceled', 'orderingDirection']],
};

export const createCache = () =>
  new StoreCache({
    typePolicies: {
      Query: { fields: { calendarEvents: lastRanges, patientVisits: visitsByPage } },
      // The same service is an entry of its own for each insurance and duration.
      ScheduleService: { keyFields: ['id', 'insuranceId', 'duration'] },
      // Their ids say which day or patient they are about; each schedule and visit has its own.
      ScheduleWorkPeriod: { keyFields: false },
      PatientCheckInReport: { keyFields: false },
    },
  });

export const cache = createCache();
