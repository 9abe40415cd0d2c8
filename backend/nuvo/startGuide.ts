/*
 * Works out the progress of the start guide from the schedules, patients and visits at each
 * request. Nothing is written, so a step moves on once the data is there and falls back if it
 * goes. Values kept in the account's startGuide take precedence over those worked out.
 */
import type { Call } from '../http/call';
import { dateTime } from '../http/checks';
import type { Routes } from '../http/router';
import { patientsFor } from './patientAccess';
import { origin } from './profile';
import { schedulesOf } from './schedules';

const LOCKED = 0;
const TO_DO = 1;
const BEGUN = 2;
const DONE = 3;

/**
 * First an address, then a patient, then a visit; all three win the prize. An address that still lacks
 * its hours counts, as it does in the app's "3/3".
 */
function steps(call: Call) {
  const { data, account } = call;
  const own = schedulesOf(data, account.id);
  const hasHours = ({ week }: (typeof own)[number]) =>
    week.some(({ workPeriodItems }) => workPeriodItems.length);
  const ids = own.map(({ id }) => id);
  const hasWorkPeriods = own.some(hasHours);
  const hasPatients = patientsFor(call).length > 0;
  // Any visit in one of the account's own schedules counts, whatever its status.
  const hasVisits = Object.values(data.appointments).some(({ scheduleId }) =>
    ids.includes(scheduleId),
  );
  const isReady = own.length > 0 && hasPatients;
  // The order of the keys is the order of the steps in the answer. A stored status is spread last
  // and replaces the derived one.
  const statuses = {
    address: hasWorkPeriods ? DONE : own.length ? BEGUN : TO_DO,
    patients: hasPatients ? DONE : TO_DO,
    bookings: hasVisits ? DONE : isReady ? TO_DO : LOCKED,
    ...account.startGuide.statuses,
  };
  // The first address without hours; when there is none, the field is left out of the answer.
  const open = own.find((schedule) => !hasHours(schedule));
  // The prize needs each status to be at least BEGUN: 2, 3, 3 wins it and 3, 3, 1 doesn't. A
  // stored showPrize decides instead, even when it is false, because ?? passes over null and
  // undefined only.
  return {
    userGuideSteps: Object.entries(statuses).map(([name, status]) => ({ name, status })),
    data: {
      hasWorkPeriods,
      ...(open && { unconfiguredAddress: { address: open.details.address } }),
      configuredAddresses: own.filter(hasHours).map(({ details }) => details.address),
      showPrize:
        account.startGuide.showPrize ?? Object.values(statuses).every((status) => status >= BEGUN),
    },
  };
}

export const startGuideRoutes: Routes = {
  'GET /api/startGuide/steps': (call) => {
    // The date is checked but not used: the steps don't depend on it.
    dateTime(call.query.get('currentDate'), 'currentDate');
    return steps(call);
  },
  'GET /api/profile/opinion-url': (call) => ({
    profileUrl: `${origin(call)}/marketplace/${call.market}/doctor/${call.account.id}#opinion`,
  }),
};
