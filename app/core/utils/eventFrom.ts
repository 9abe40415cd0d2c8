/**
 * Judges by an event's codes who booked it and whether it is external; an online booking has to
 * pass both tests.
 */
type BookedEvent = {
  scheduledBy?: number | null;
  eventTypeId?: number | null;
  eventType?: number | null;
};

const EXTERNAL = 1;
const BY_PRACTICE = 0;

/**
 * Only an explicit 0 rules the patient out: an event without `scheduledBy` passes, a missing event
 * doesn't.
 */
const isFromPatient = (event?: BookedEvent | null) =>
  Boolean(event) && event?.scheduledBy !== BY_PRACTICE;

const isExternal = (event?: BookedEvent | null) =>
  event?.eventTypeId === EXTERNAL || event?.eventType === EXTERNAL;

/** Who booked an event. */
export const EventFrom = {
  isFromPatient,
  isExternal,
  isBookingOnline: (event?: BookedEvent | null) => isFromPatient(event) && isExternal(event),
};
