import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';

import { openApp } from './support/app';

/** One that nothing else on this machine has. */
async function findFreePort() {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, 'close');
  return String(port);
}

/** The first time on a machine all code is compiled anew. */
const timeout = 90_000;
jest.setTimeout(2 * timeout);

// It serves the start as one file and the rest by module, unlike the build that the other tests run.
test('"npm run dev" shows the app', async () => {
  const [APP_PORT, BACKEND_PORT] = [await findFreePort(), await findFreePort()];
  const server = spawn(process.execPath, ['scripts/dev.mjs'], {
    env: { ...process.env, APP_PORT, BACKEND_PORT, NODE_ENV: 'development', CI: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  try {
    await new Promise<void>((resolve, reject) => {
      server.stdout.on('data', (text) => String(text).includes('Waiting on') && resolve());
      server.on('exit', () => reject(new Error('It ended: see the reason above')));
    });
    const page = await openApp();
    await page.goto(`http://127.0.0.1:${APP_PORT}`, { timeout });
    await page.getByTestId('login-button').waitFor({ timeout });
  } finally {
    server.kill();
  }
});
