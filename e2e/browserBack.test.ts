/*
 * Checks that the browser's back button and Escape close what is open before they lead anywhere
 * else. The app counts its open layers in `history.state.steps`, and the tests wait for that count
 * before going back, since a layer can be drawn before its step is recorded and going back then
 * would leave the screen.
 */
import { openAgenda, openApp } from './support/app';

test('the back button closes what is open, goes back a screen, and leaves from the first one', async () => {
  const page = await openAgenda();
  const before = await page.evaluate(() => history.length);
  const openings = [
    { open: ['add-button'], shown: 'add-menu' },
    { open: ['add-button', 'add-block'], shown: 'block-form' },
    { open: ['calendar-title'], shown: 'picker-backdrop' },
    { open: ['agenda-appointment'], shown: 'appointment_details' },
  ];
  for (const { open, shown } of openings) {
    for (const id of open) await page.getByTestId(id).first().click();
    await page.getByTestId(shown).waitFor();
    // The block form is reached through the add menu, yet it counts as one step: the menu's step
    // doesn't stay beneath it.
    await page.waitForFunction(() => history.state?.steps === 1);
    await page.goBack();
    await page.getByTestId(shown).waitFor({ state: 'detached' });
    expect(await page.getByTestId('calendar-screen').isVisible()).toBe(true);
  }

  // What was closed by its own button leaves no step behind.
  await page.getByTestId('calendar-title').click();
  await page.getByTestId('picker-cancel').click();
  await page.waitForFunction(() => !history.state?.steps);
  // Going back doesn't shorten the history, and a new step replaces the ones ahead. Five openings
  // from the same place therefore add one entry in all, not five.
  expect(await page.evaluate(() => history.length)).toBe(before + 1);
});

test('Escape closes the add menu like a picker', async () => {
  const page = await openAgenda();
  for (const [opener, shown] of [
    ['add-button', 'add-menu'],
    ['calendar-title', 'picker-backdrop'],
  ] as const) {
    await page.getByTestId(opener).click();
    await page.getByTestId(shown).waitFor();
    await page.keyboard.press('Escape');
    await page.getByTestId(shown).waitFor({ state: 'detached' });
  }
});

test("the back button leads from a block's edit form to its details, as the form's own arrow does", async () => {
  const page = await openAgenda();
  await page.getByTestId('agenda-block').first().click();
  await page.getByTestId('event-edit').click();
  await page.getByTestId('block-form').waitFor();
  // The details are the first step and the form the second, so going back once takes away the form
  // alone.
  await page.waitForFunction(() => history.state?.steps === 2);
  await page.goBack();
  await page.getByTestId('block-form').waitFor({ state: 'detached' });
  await page.getByTestId('event-edit').waitFor();
});

test('a start never goes back to before the app, whatever its history says', async () => {
  const page = await openApp();
  await page.getByTestId('login-button').waitFor();
  // The state of a history entry survives a reload. The app has to set the count to 0 when it
  // starts, or it would believe that there is a step of its own to go back to.
  await page.evaluate(() => history.replaceState({ steps: 1 }, ''));
  await page.reload();
  await page.waitForFunction(() => history.state?.steps === 0);
  await page.getByTestId('login-button').waitFor();
});
