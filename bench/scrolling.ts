import type { Locator, Page } from 'playwright-core';

/** In turns of the wheel. */
const LONGEST_WAY = 20_000;

export async function turnWheel(page: Page, x: number, y: number, turns: number) {
  await page.mouse.move(250, 500);
  for (let turn = 0; turn < turns; turn++) {
    await page.mouse.wheel(x, y);
    await page.waitForTimeout(16);
  }
}

/** The page must move for the measuring to mean anything. */
export async function scroll(page: Page, x: number, y: number, turns: number) {
  const before = await page.screenshot();
  await turnWheel(page, x, y, turns);
  if (before.equals(await page.screenshot())) throw new Error('The page does not scroll');
}

/** Scrolls on until a row is there, however many pages have to be fetched on the way. */
export async function scrollTo(page: Page, row: Locator, direction: 'up' | 'down') {
  // Less than a screenful: the row must not pass between two looks.
  const step = direction === 'up' ? -600 : 600;
  for (let turn = 0; turn < LONGEST_WAY; turn++) {
    if (await row.count()) return;
    await turnWheel(page, 0, step, 1);
  }
  throw new Error(`Scrolling does not lead to ${row}`);
}
