const PHONE_WIDTH = 600;

/** Whether a modal is a card over a backdrop instead of a full page. */
export function isCompact(responsive?: boolean): boolean {
  return Boolean(responsive) && Math.min(innerWidth, innerHeight) >= PHONE_WIDTH;
}
