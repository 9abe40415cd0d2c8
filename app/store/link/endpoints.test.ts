/*
 * Checks with fake timers that `readJson` rejects when a body never ends.
 */
import { readJson } from './endpoints';

test('an answer that stops half way is given up in the end', async () => {
  jest.useFakeTimers();
  const text = () => new Promise<string>(() => undefined);
  const reading = readJson({ text } as Response);
  // Matches `LONGEST_WAIT`; the reading must have started its timer before.
  jest.advanceTimersByTime(60_000);
  await expect(reading).rejects.toThrow('Network request failed');
});
