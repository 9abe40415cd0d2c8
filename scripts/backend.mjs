/*
 * Runs the local back end alone and exits with its code, or with 0 after a signal.
 */
import { ensureInstalled } from './lib/install.mjs';
import { startTool } from './lib/processes.mjs';
import './lib/settings.mjs';

ensureInstalled();
startTool('backend').on('exit', (code) => process.exit(code ?? 0));
