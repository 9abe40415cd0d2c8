import { ensureInstalled } from './lib/install.mjs';
import { startBackend } from './lib/local.mjs';
import { findMissingTool, forwardFromAndroid, openToNetwork } from './lib/phones.mjs';
import { startTool } from './lib/processes.mjs';
import { appPort, backendPort } from './lib/settings.mjs';

/**
 * `npm run dev` serves the browser app anew on each change, `npm run gallery` all controls in its
 * place; `android` and `ios` run a phone, with the options of `expo run` after "--".
 */
const [target = 'web', ...options] = process.argv.slice(2);
const isPhone = target === 'android' || target === 'ios';
if (target === 'gallery') process.env.APP_ENTRY = './gallery/index';

const missing = isPhone ? findMissingTool(target) : undefined;
if (missing) {
  console.error(missing);
  process.exit(1);
}

ensureInstalled();
if (target === 'ios' && options.includes('--device')) openToNetwork(backendPort);
await startBackend();
if (target === 'android') forwardFromAndroid(backendPort);
const command = isPhone ? [`run:${target}`] : ['start', '--web'];
startTool('expo', [...command, '--port', String(appPort), ...options]).on('exit', (code) =>
  process.exit(code ?? 0),
);
