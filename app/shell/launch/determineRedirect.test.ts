/*
 * Lets the restoring of tokens fail with an error that has no special treatment, and checks for a
 * message to the user and a report.
 */
import { setupLocale } from '@/core/localisation';

import { handleDetermineRedirect } from './determineRedirect';

test('tokens that the device cannot read are reported, and the user learns of it', async () => {
  // The message is checked by its wording, so the texts have to be there.
  await setupLocale();
  const report = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const setErrorMessage = jest.fn();
  const restoreTokensInState = async () => {
    throw new Error('The key is gone');
  };
  await handleDetermineRedirect({ restoreTokensInState, setErrorMessage });
  expect(setErrorMessage).toHaveBeenCalledWith(expect.stringContaining('error'));
  expect(report).toHaveBeenCalled();
});
