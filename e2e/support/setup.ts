import { closePages } from './app';

jest.setTimeout(30_000);
afterEach(closePages);
