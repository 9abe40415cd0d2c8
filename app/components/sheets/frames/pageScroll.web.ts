/** The sheet library leaves the page scrollable, whatever it was before. */
export function restorePageScroll() {
  for (const { style } of [document.documentElement, document.body]) style.overflowY = '';
}
