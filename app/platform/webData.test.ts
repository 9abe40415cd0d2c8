/*
 * Checks the order in which steps reach the native module, which a mock records.
 */
import { closeWebData, emptyWebData, openWebData } from './webData.android';

const mockSteps: string[] = [];
jest.mock('expo', () => ({
  requireNativeModule: () => ({
    async setCookies(url: string) {
      // Makes setting slower than emptying: without the queue, 'emptied' would come first.
      await new Promise((done) => setTimeout(done, 10));
      mockSteps.push(url);
    },
    async empty() {
      mockSteps.push('emptied');
    },
  }),
}));

test('on Android the last page to close empties what all of them share, and a logout at once', async () => {
  openWebData('call', []);
  openWebData('recorder', []);
  closeWebData();
  openWebData('chat', []);
  closeWebData();
  // The count of open pages went 1, 2, 1, 2, 1 and now reaches 0.
  closeWebData();
  await openWebData('next', []);
  expect(mockSteps).toEqual(['call', 'recorder', 'chat', 'emptied', 'next']);
  emptyWebData();
  await openWebData('', []);
  expect(mockSteps.slice(5)).toEqual(['emptied', '']);
});
