import { closeBrowser, closePages } from './app';
import { backend } from './backend';

beforeEach(() => backend.reset());
// A page that stays open goes on asking, and would take the answers prepared for the next test.
afterEach(closePages);
afterAll(closeBrowser);
