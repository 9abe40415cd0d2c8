/** Only browsers have a page to scroll. */
export function restorePageScroll() {}
