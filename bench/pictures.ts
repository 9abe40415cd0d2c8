import type { Locator, Page } from 'playwright-core';

const ROUNDS = 9;

/** Tells when a wanted element has been painted. */
export function watchForPicture(testId: string) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(`[data-testid="${testId}"]`)) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      // Comes right after the picture, where a timer would wait behind the app's next work.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => console.log('painted', performance.now());
      port2.postMessage('');
    });
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** The page's own time in ms at which it says that something has happened. */
export async function waitForMoment(page: Page, name: 'painted' | 'pressed') {
  const message = await page.waitForEvent('console', (each) => each.text().startsWith(name));
  return Number(message.text().split(' ')[1]);
}

const watchForPress = () =>
  addEventListener('click', ({ timeStamp }) => console.log('pressed', timeStamp), {
    capture: true,
    once: true,
  });

const isWhollyInView = (element: Element) => {
  const { left, top, bottom, width } = element.getBoundingClientRect();
  return [top + 1, bottom - 1].every((y) =>
    element.contains(document.elementFromPoint(left + width / 2, y)),
  );
};

/** One that can be pressed where it lies: scrolling to it would count as part of the press. */
async function findInView(elements: Locator): Promise<Locator> {
  for (const element of await elements.all()) {
    if (await element.evaluate(isWhollyInView)) return element;
  }
  await elements.last().evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await elements.page().waitForTimeout(1000);
  return findInView(elements);
}

interface Opening {
  /** What is pressed: any of them. */
  press: Locator;
  /** What shows that the screen is there, by its test id. */
  picture: string;
}

/**
 * From the press to the painted screen, in ms. The fastest round counts: its code has been loaded,
 * and other programs disturbed it least.
 */
export async function timeOpening(page: Page, { press, picture }: Opening): Promise<number> {
  let fastest = Number.POSITIVE_INFINITY;
  for (let round = 0; round < ROUNDS; round++) {
    const target = await findInView(press);
    await page.evaluate(watchForPicture, picture);
    await page.evaluate(watchForPress);
    const moments = Promise.all([waitForMoment(page, 'pressed'), waitForMoment(page, 'painted')]);
    await target.click();
    const [pressed, painted] = await moments;
    fastest = Math.min(fastest, painted - pressed);
    // What follows the picture must not disturb the next round.
    await page.waitForTimeout(1000);
    await page.goBack();
    await page.getByTestId(picture).waitFor({ state: 'detached' });
    await page.waitForTimeout(500);
  }
  return fastest;
}
