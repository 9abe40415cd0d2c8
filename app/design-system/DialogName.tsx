/** Within a modal window: phones read out what is in it by themselves. */
export const DialogName = () => null;
