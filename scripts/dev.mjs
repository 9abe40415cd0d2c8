import { ensureInstalled } from './lib/install.mjs';
import { appPort, startBackend } from './lib/local.mjs';
import { startTool } from './lib/processes.mjs';

/** `npm run dev` serves the browser app anew on each change; `android` and `ios` run a phone. */
const [target = 'web'] = process.argv.slice(2);

ensureInstalled();
await startBackend();
const args = target === 'web' ? ['start', '--web', '--port', String(appPort)] : [`run:${target}`];
startTool('expo', args).on('exit', (code) => process.exit(code ?? 0));
