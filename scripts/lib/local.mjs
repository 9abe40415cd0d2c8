import { startTool, waitForAddress } from './processes.mjs';
import { serveWeb } from './serveWeb.mjs';

export const appPort = Number(process.env.APP_PORT ?? 8081);
export const backendPort = Number(process.env.BACKEND_PORT ?? 4010);
export const appUrl = `http://127.0.0.1:${appPort}`;
export const backendUrl = `http://127.0.0.1:${backendPort}`;

// The build takes the back end's address from here, the browser tests both.
process.env.BACKEND_PORT ??= String(backendPort);
process.env.EXPO_PUBLIC_BACKEND_URL ??= backendUrl;
process.env.BACKEND_URL ??= backendUrl;
process.env.APP_URL ??= appUrl;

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
