/** A page's copies of files go with the page. */
export const removeOldCopies = (): void => undefined;
export const removeLeftovers = (): void => undefined;
