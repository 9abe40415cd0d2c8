/*
 * Proves the shortest useful path: a sign-in with the helper's defaults leads to more than one
 * appointment.
 */
import { openApp, signIn } from './support/app';

test("a doctor signs in and sees today's appointments", async () => {
  const page = await openApp();
  await signIn(page);
  await page.getByTestId('agenda-appointment').first().waitFor();
  const { length } = await page.getByTestId('agenda-appointment').all();
  expect(length).toBeGreaterThan(1);
});
