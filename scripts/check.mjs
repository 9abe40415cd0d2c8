/*
 * Checks format, lint and types, then exits with 1 if any check failed.
 */
import { checkCode, finish } from './lib/checks.mjs';
import { ensureInstalled } from './lib/install.mjs';

ensureInstalled();
await checkCode();
finish();
