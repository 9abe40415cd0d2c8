/** A Wednesday morning in the practice: whenever tests run, it is this moment in them. */
export const USUAL_MOMENT = '2026-05-06T10:20:00';

/** When the clocks of a time zone show a local date and time. */
export function momentIn(timeZone: string, local: string): number {
  const asUtc = Date.parse(`${local}Z`);
  const shownAt = (moment: number) =>
    Date.parse(`${new Date(moment).toLocaleString('sv', { timeZone })}Z`);
  const near = 2 * asUtc - shownAt(asUtc);
  // Between the two the clocks may have changed.
  return near + asUtc - shownAt(near);
}

/** Runs in the page: its dates are ahead, and its timers and frames stay the browser's own. */
export function shiftDates(ahead: number) {
  const RealDate = Date;
  const now = () => RealDate.now() + ahead;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, values, target) =>
      Reflect.construct(RealDate, values.length ? values : [now()], target),
    get: (_, name) => (name === 'now' ? now : Reflect.get(RealDate, name)),
  });
}
