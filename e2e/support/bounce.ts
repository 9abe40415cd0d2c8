import type { Page } from 'playwright-core';

/** Waits until the event with the text has grown beyond its own size. */
export const seeBounce = (page: Page, event: string, text: string) =>
  page.waitForFunction(
    ({ id, content }) =>
      [...document.querySelectorAll<HTMLElement>(`[data-testid=${id}]`)].some(
        (each) =>
          each.textContent?.includes(content) &&
          each.getBoundingClientRect().width > each.offsetWidth * 1.02,
      ),
    { id: event, content: text },
    { polling: 'raf' },
  );
