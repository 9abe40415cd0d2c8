import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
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

/** Browsers read several files at once. More than this no longer gains. */
const ENTRY_FILES = 4;

/** Modules begin a line of their own; the last lines run the app. */
function divide(code) {
  const modules = code.split(/\n(?=__[dr]\()/);
  const parts = [''];
  for (const module of modules) {
    if (parts.at(-1).length > code.length / ENTRY_FILES) parts.push('');
    parts[parts.length - 1] += `${module}\n`;
  }
  return parts;
}

/**
 * Has the browser read the entry in parts, and before the file that the screens share: the entry needs
 * nothing of it (`app/platform/startFiles.web.ts`). Each takes a tenth off the way to the sign-in.
 */
function arrangeStart(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const arranged = html.replace(
    /(<script[^>]*__common[^>]*><\/script>)<script src="([^"]*)\.js" defer><\/script>/,
    (_, shared, entry) => {
      const parts = divide(readFileSync(join(folder, `${entry}.js`), 'utf8'));
      const scripts = parts.map((code, index) => {
        writeFileSync(join(folder, `${entry}-${index}.js`), code);
        return `<script src="${entry}-${index}.js" defer></script>`;
      });
      rmSync(join(folder, `${entry}.js`));
      return [...scripts, shared].join('');
    },
  );
  if (arranged === html) throw new Error('The bundler names its files in another way now');
  writeFileSync(page, arranged);
}

/** Builds the browser app into `folder`, unless it holds the build of just these sources. */
export async function ensureWebBuild(folder = 'dist/web') {
  const mark = join(folder, '.sources');
  const sources = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sources) return { ok: true, output: '' };
  const result = await exportApp('web', folder);
  if (!result.ok) return result;
  arrangeStart(folder);
  writeFileSync(mark, sources);
  return result;
}
