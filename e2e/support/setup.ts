import { closeBrowser, closePages, reportPages } from './app';
import { backend, startOwnBackend } from './backend';
import { USUAL_MOMENT } from './clock';

declare global {
  var hasFailed: boolean | undefined;
}

// Beside other tests all takes longer, and a failure is told by the page's own, shorter limit.
jest.setTimeout(120_000);

let stopBackend: () => Promise<void>;

beforeAll(async () => {
  stopBackend = await startOwnBackend();
});
beforeEach(() => backend.reset(USUAL_MOMENT));
afterEach(async () => {
  if (globalThis.hasFailed) await reportPages(expect.getState().currentTestName);
});
// A page that stays open goes on asking, and would take the answers prepared for the next test.
afterEach(closePages);
afterAll(async () => {
  await closeBrowser();
  await stopBackend();
});
