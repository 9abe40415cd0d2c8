/** In ms: a tap that follows so soon wasn't meant for what shows by then. */
export const DOUBLE_TAP = 400;
