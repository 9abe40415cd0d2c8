/*
 * Plays the phone that takes photos for a practice, with only a link and its token. One test
 * throws a photo away, takes another and inspects the request that carries it; the other uses a
 * spent token and expects to land at the login. The camera must deliver pictures before the
 * shutter is pressed, which openCamera waits for.
 */
import { openApp } from './support/app';
import { backend } from './support/backend';

/** Opens the link of the practice's computer on a phone where nobody is signed in. */
async function openCamera(token = 'demo-upload') {
  const page = await openApp({ path: `/uploadpicture?token=${token}&env=IT` });
  // The first picture comes a moment after the camera.
  await page.waitForFunction(() => (document.querySelector('video')?.readyState ?? 0) === 4);
  return page;
}

test('photos go to the market of the link with its token and nothing else', async () => {
  const page = await openCamera();
  const save = page.getByText('Save').first();
  await page.getByTestId('shutter').click();
  // Accepting drops the first photo, and Save goes with it.
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByTestId('capture').click();
  await save.waitFor({ state: 'detached' });

  await page.getByTestId('shutter').click();
  await save.click();
  await page.getByText('Image has been saved').waitFor();
  await page.getByTestId('quick-assistance').waitFor({ state: 'detached' });

  const [upload] = await backend.sentTo('/api/files');
  expect(upload).toMatchObject({ market: 'it', query: 'token=demo-upload', status: 200 });
  // One header that matches is enough to fail, so neither a session nor an own header may travel
  // along.
  expect(Object.keys(upload?.headers ?? {})).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/^(authorization|cookie|x-|kelvora)/)]),
  );
  const { uploads } = await backend.state();
  // Two photos were taken, but only the saved one may arrive.
  expect(uploads).toEqual([expect.objectContaining({ type: 'image/jpeg' })]);
});

test('a token that was used before ends in a message, not in a screen that waits', async () => {
  const page = await openCamera('used');
  await page.getByTestId('shutter').click();
  await page.getByTestId('capture').waitFor();
  await page.getByText('Save').first().click();
  await page.getByText("Image couldn't be saved").waitFor();
  await page.getByTestId('login-button').waitFor();
});
