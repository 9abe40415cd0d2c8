/*
 * Installs, builds the browser app, starts the back end and then the app, and prints how to sign
 * in. Each step waits for the one before, so a failed build shows its output and ends with status
 * 1 before either is started.
 */
import { ensureInstalled } from './lib/install.mjs';
import { startApp, startBackend } from './lib/local.mjs';
import { appUrl } from './lib/settings.mjs';
import { ensureWebBuild } from './lib/webBuild.mjs';

ensureInstalled();
console.log('Building the app (half a minute the first time) ...');
const build = await ensureWebBuild();
if (!build.ok) {
  console.error(build.output);
  process.exit(1);
}
await startBackend();
await startApp();

console.log(`
  The app runs at   ${appUrl}

  Sign in as        doctor@example.com      one doctor
                    secretary@example.com   a secretary of two doctors
                    clinic@example.com      a clinic with several doctors
                    newcomer@example.com    a practice that begins
  with the password demo

  Stop it with Ctrl+C. While you change the code, use "npm run dev".
`);
