import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { runTool } from './processes.mjs';
import './settings.mjs';

// A build shows what doctors see; "npm run dev" also has the testers' tools.
process.env.EXPO_PUBLIC_APP_ENVIRONMENT ??= 'Prod';

const SOURCES = [
  'app',
  'index.ts',
  'app.json',
  'package-lock.json',
  'public',
  'babel.config.js',
  'metro.config.js',
];

function* filesBelow(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) return void (yield path);
  for (const name of readdirSync(path).sort()) yield* filesBelow(join(path, name));
}

/** Changes with any source file and any setting of the build. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const path of SOURCES.flatMap((source) => [...filesBelow(source)])) {
    hash.update(path).update(readFileSync(path));
  }
  for (const [name, value] of Object.entries({ ...process.env, ...ADDRESS_FROM_PAGE }).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex');
}

// Leaves out what nobody imports: 9 % of the code, and 5 to 15 % of the processor's work up to the
// calendar's first rows. Phones load from their own disk.
const LEAN = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

/** `serveWeb` and the browser tests name the back end in the page. */
const ADDRESS_FROM_PAGE = { EXPO_PUBLIC_BACKEND_URL: '' };

export async function exportApp(platform, folder, env = {}) {
  return runTool('expo', ['export', '-p', platform, '--output-dir', folder], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    CI: '1',
    ...(platform === 'web' && { ...LEAN, ...ADDRESS_FROM_PAGE }),
    ...env,
  });
}

/**
 * The entry needs nothing of the file that the screens share, which takes longer to read than the entry
 * to run: it needn't wait for it (`app/platform/startFiles.web.ts`).
 */
function putEntryFirst(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const reordered = html.replace(
    /(<script[^>]*__common[^>]*><\/script>)(<script.*<\/script>)/,
    '$2$1',
  );
  if (reordered === html) throw new Error('The bundler names its files in another way now');
  writeFileSync(page, reordered);
}

/** Builds the browser app into `folder`, unless it holds the build of just these sources. */
export async function ensureWebBuild(folder = 'dist/web') {
  const mark = join(folder, '.sources');
  const sources = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sources) return { ok: true, output: '' };
  const result = await exportApp('web', folder);
  if (!result.ok) return result;
  putEntryFirst(folder);
  writeFileSync(mark, sources);
  return result;
}
