import { closeBrowser, closePages } from './app';
import { backend, startOwnBackend } from './backend';

let stopBackend: () => Promise<void>;

beforeAll(async () => {
  stopBackend = await startOwnBackend();
});
beforeEach(() => backend.reset());
// A page that stays open goes on asking, and would take the answers prepared for the next test.
afterEach(closePages);
afterAll(async () => {
  await closeBrowser();
  await stopBackend();
});
