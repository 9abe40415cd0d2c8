/** In ms: by then a turned page has come to rest. */
const REST = 300;

/**
 * A browser scrolls to what the keyboard reaches or a search finds, be it on another page of the grid.
 * Its events would stand under the days of this one: this brings the grid back to them.
 */
export function keepUnderDays(area: HTMLElement, signal: AbortSignal) {
  let timer: ReturnType<typeof setTimeout>;

  function align() {
    const [days, grid] = [...area.querySelectorAll('div')].filter((each) => each.scrollLeft > 0);
    if (days && grid && grid.scrollLeft !== days.scrollLeft) grid.scrollLeft = days.scrollLeft;
  }

  function onScroll({ target }: Event) {
    if (!(target as Element).scrollLeft) return;
    clearTimeout(timer);
    timer = setTimeout(align, REST);
  }

  area.addEventListener('scroll', onScroll, { capture: true, passive: true, signal });
}
