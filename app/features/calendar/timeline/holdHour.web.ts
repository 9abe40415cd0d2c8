/** The grid grows from its top: this keeps the hour between two fingers under them. */
export function holdHour({ target, touches }: TouchEvent) {
  const [first, second] = touches;
  const scroller = findScroller(target as Element);
  if (!first || !second || !scroller?.firstElementChild) return;

  const middle = (first.clientY + second.clientY) / 2 - scroller.getBoundingClientRect().top;
  // With 300 px scrolled, the middle at 200 and a height of 1000, the share is 0.5; once grown to
  // 1200, the grid scrolls to 400.
  const share = (scroller.scrollTop + middle) / scroller.scrollHeight;
  const growth = new ResizeObserver(() => {
    scroller.scrollTop = share * scroller.scrollHeight - middle;
  });
  // The scroller's own box can keep its size while its content grows, so the content is watched.
  growth.observe(scroller.firstElementChild);
  return () => growth.disconnect();
}

function findScroller(element: Element | null): Element | null {
  if (!element || getComputedStyle(element).overflowY === 'auto') return element;
  return findScroller(element.parentElement);
}
