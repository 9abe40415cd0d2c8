import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { serveAnywhere } from './lib/local.mjs';
import { startTool } from './lib/processes.mjs';
import { ensureWebBuild } from './lib/webBuild.mjs';

// Runs the browser tests alone; words after "npm run e2e --" choose test files.
ensureInstalled();
process.env.CHROMIUM_PATH = await ensureChromium();
const build = await ensureWebBuild();
if (!build.ok) {
  console.error(build.output);
  process.exit(1);
}
// The app may well be running beside its tests.
process.env.APP_URL = await serveAnywhere('dist/web');
// In this order: Jest takes each word after this option for a project.
const args = [...process.argv.slice(2), '--selectProjects', 'e2e'];
startTool('jest', args).on('exit', (code) => process.exit(code ?? 1));
