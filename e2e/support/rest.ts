import type { Page } from 'playwright-core';

/** Gives what is seen once it no longer moves, however busy the machine is. */
export async function seeAtRest<Seen>(page: Page, look: () => Promise<Seen>): Promise<Seen> {
  for (let before = ''; ; ) {
    const seen = await look();
    if (JSON.stringify(seen) === before) return seen;
    before = JSON.stringify(seen);
    // A page that is drawn late would seem to stand still.
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await page.waitForTimeout(900);
  }
}
