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
