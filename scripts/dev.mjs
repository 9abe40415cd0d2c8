import { ensureInstalled } from './lib/install.mjs';
import { appPort, startBackend } from './lib/local.mjs';
import { startTool } from './lib/processes.mjs';

/**
 * `npm run dev` serves the browser app anew on each change, `npm run gallery` all controls in its
 * place; `android` and `ios` run on a phone.
 */
const [target = 'web'] = process.argv.slice(2);
if (target === 'gallery') process.env.APP_ENTRY = './gallery/index';

ensureInstalled();
await startBackend();
const isPhone = target === 'android' || target === 'ios';
const args = isPhone ? [`run:${target}`] : ['start', '--web', '--port', String(appPort)];
startTool('expo', args).on('exit', (code) => process.exit(code ?? 0));
