/** Browsers show the page as soon as there is one. */
export const bootSplash = {
  keep(): void {},
  hide(): void {},
};
