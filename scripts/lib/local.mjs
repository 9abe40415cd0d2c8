import { once } from 'node:events';

import { startTool } from './processes.mjs';
import { serveWeb } from './serveWeb.mjs';
import { appPort } from './settings.mjs';

/** Starts the local back end; the program ends with it when it can't run. */
export async function startBackend() {
  const backend = startTool('backend', [], { stdio: ['ignore', 'pipe', 'inherit'] });
  backend.on('exit', (code) => process.exit(code || 1));
  // Its first words say that it answers.
  await once(backend.stdout, 'data');
}

/** On any free port; gives the address. */
export async function serveAnywhere(folder) {
  const server = await serveWeb(folder, 0);
  return `http://127.0.0.1:${server.address().port}`;
}

export async function startApp() {
  try {
    await serveWeb('dist/web', appPort);
  } catch (failure) {
    const isTaken = failure.code === 'EADDRINUSE';
    console.error(
      isTaken ? `Port ${appPort} is taken: set APP_PORT to a free one.` : failure.message,
    );
    process.exit(1);
  }
}
