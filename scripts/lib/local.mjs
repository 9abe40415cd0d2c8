import { startTool, waitForAddress } from './processes.mjs';
import { serveWeb } from './serveWeb.mjs';
import { appPort, backendUrl } from './settings.mjs';

/** Starts the local back end; the program ends with it when it can't run. */
export async function startBackend() {
  const backend = startTool('backend', [], { stdio: ['ignore', 'ignore', 'inherit'] });
  backend.on('exit', (code) => process.exit(code || 1));
  await waitForAddress(`${backendUrl}/_control/events`);
}

export async function startApp(folder = 'dist/web') {
  try {
    return await serveWeb(folder, appPort);
  } catch (failure) {
    console.error(`Port ${appPort} can't be used (${failure.code}): choose another with APP_PORT.`);
    process.exit(1);
  }
}
