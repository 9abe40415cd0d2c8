import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';

const FOLDER = '_expo/static/js/web';
/** Shared code below this size isn't worth a request of its own. */
const SMALL = 20_000;
/** Small code that this many screens share goes into one file for all; other is repeated. */
const POPULAR = 4;

/** Metro writes each module as `__d(function(...){...},ID,DEPENDENCIES);` on lines of its own. */
const MODULE = /^(__d\(.*\},)(\d+),(\[[^\]]*\]|\{.*\})\);$/s;

function readModule(text) {
  const [, code, id, list] = text.match(MODULE) ?? [];
  if (!code) throw new Error(`The build has changed its form: ${text.slice(0, 80)}`);
  const { paths, ...dependencies } = JSON.parse(list);
  // What is imported on demand is passed along with the paths of its files.
  const onDemand = [...code.matchAll(/\[(\d+)\],\w+\.paths/g)].map(([, index]) => index);
  const entries = Object.entries(dependencies);
  return {
    id: Number(id),
    code,
    entries,
    needs: entries.filter(([index]) => !onDemand.includes(index)).map(([, need]) => need),
    onDemand,
    loads: onDemand.map((index) => dependencies[index]),
  };
}

const withoutMaps = (text) => text.replace(/\n\/\/# (sourceMappingURL|debugId)=.*/g, '').trimEnd();

/** The modules of a file, and the lines after them that start the app. */
function readFile(text) {
  const [body, ...starters] = withoutMaps(text).split(/\n(?=__r\()/);
  return { modules: body.split(/\n(?=__d\()/).map(readModule), starters };
}

/** All that a module needs before it can run, less what the start brings. */
function collect(root, modules, loaded) {
  const found = new Set();
  const waiting = [root];
  while (waiting.length > 0) {
    const id = waiting.pop();
    // An optional package that isn't installed has no module.
    if (found.has(id) || loaded.has(id) || !modules.has(id)) continue;
    found.add(id);
    waiting.push(...modules.get(id).needs);
  }
  return found;
}

/** Which files hold the modules of each root: its own, and those that it shares with others. */
function arrange(roots, modules, loaded) {
  const needs = new Map(roots.map((root) => [root, [...collect(root, modules, loaded)]]));
  const users = new Map();
  for (const [root, ids] of needs) {
    for (const id of ids) users.set(id, [...(users.get(id) ?? []), root]);
  }
  const groups = new Map();
  for (const [id, sharers] of users) {
    const signature = sharers.join();
    groups.set(signature, [...(groups.get(signature) ?? []), id]);
  }
  const sizeOf = (ids) => ids.reduce((sum, id) => sum + modules.get(id).code.length, 0);

  const files = new Map();
  const filesOf = new Map(roots.map((root) => [root, new Set()]));
  const add = (name, ids, root) => {
    files.set(name, new Set([...(files.get(name) ?? []), ...ids]));
    filesOf.get(root).add(name);
  };
  const popular = new Set();
  for (const [signature, ids] of groups) {
    const sharers = users.get(ids[0]);
    const isLarge = sizeOf(ids) >= SMALL;
    if (!isLarge && sharers.length >= POPULAR) for (const id of ids) popular.add(id);
    else for (const root of sharers) add(isLarge ? signature : `own ${root}`, ids, root);
  }
  // Who needs little of the popular code gets a copy of that instead.
  const most = sizeOf([...popular]) / 4;
  for (const [root, ids] of needs) {
    const used = ids.filter((id) => popular.has(id));
    if (sizeOf(used) > most) add('popular', popular, root);
    else if (used.length > 0) add(`own ${root}`, used, root);
  }
  return { files, filesOf };
}

/** Has the browser compile all of a file while it arrives, instead of each function on its call. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

/** Browsers compile files side by side. */
const START_FILE_SIZE = 250_000;

function divide(texts) {
  const parts = [''];
  for (const text of texts) {
    if (parts.at(-1).length > START_FILE_SIZE) parts.push('');
    parts.push(`${parts.pop()}${text}\n`);
  }
  return parts;
}

/**
 * Runs in the page: loads all files of a module at once. What is imported on demand goes by its negative
 * number, which is there once all files are: a module that is tried before that would stay broken.
 */
function arrangeLoading(filesOf, folder) {
  const files = new Map();
  const isScript = (file) => file.endsWith('.js');

  const loadScript = (file) =>
    new Promise((onload, onerror) => {
      const script = document.createElement('script');
      document.head.append(Object.assign(script, { src: folder + file, onload, onerror }));
    });

  async function loadData(file) {
    const id = Object.keys(filesOf).find((root) => filesOf[root].includes(file));
    const data = await (await fetch(folder + file)).json();
    const fill = (_global, _require, _default, _all, module) => {
      module.exports = data;
    };
    globalThis.__d(fill, Number(id), []);
  }

  function loadFile(file) {
    if (!files.has(file)) {
      const loading = isScript(file) ? loadScript(file) : loadData(file);
      files.set(file, loading);
      loading.catch(() => files.delete(file));
    }
    return files.get(file);
  }

  // What the last start asked for one after the other, this one loads at once.
  const MEMORY = 'start-files';
  const START = 10_000;
  const asked = new Set();
  function remember(file) {
    if (performance.now() > START || asked.has(file)) return;
    asked.add(file);
    try {
      localStorage.setItem(MEMORY, [...asked].join());
    } catch {
      // A full device only costs the next start some time.
    }
  }
  const known = new Set(Object.values(filesOf).flat());
  for (const file of (localStorage.getItem(MEMORY) ?? '').split(',')) {
    if (known.has(file)) loadFile(file);
  }

  async function load(name) {
    const id = -name;
    filesOf[id].forEach(remember);
    await Promise.all(filesOf[id].map(loadFile)).catch((cause) => {
      // The app knows a lost connection by these words.
      throw new Error('Network request failed', { cause });
    });
    const handOn = (_global, require, _default, _all, module) => {
      module.exports = require(id);
    };
    globalThis.__d(handOn, name, []);
  }
  // Expo's own loader, which the app sets, knows one file for each module.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set: () => {} });
}

const loader = (table) => `\n(${arrangeLoading})(${JSON.stringify(table)},"/${FOLDER}/");`;

/** Below this size it makes no difference how data is read. */
const MUCH_DATA = 50_000;

/** The JSON of a module that is nothing else: browsers read that faster than code. */
function readData({ code }) {
  const [, data] = code.match(/^__d\(function\([^)]*\)\{\w+\.exports=(\{.*\})\},$/s) ?? [];
  return data?.length > MUCH_DATA ? JSON.stringify(runInNewContext(`(${data})`)) : undefined;
}

/**
 * Metro puts all code that any two screens share into one file and loads that at the start. This
 * arranges it by who needs it, so that the start doesn't grow with each new screen.
 */
export function splitWebBuild(build) {
  const folder = join(build, FOLDER);
  const page = readFileSync(join(build, 'index.html'), 'utf8');
  const started = [...page.matchAll(/<script src="[^"]*\/([^"/]+)" defer><\/script>/g)];
  const [runtime, ...others] = started.map(([, name]) => name);
  const entry = others.at(-1);
  if (!runtime?.startsWith('__expo-metro-runtime') || !entry) return;

  const names = readdirSync(folder).filter((name) => name.endsWith('.js') && name !== runtime);
  const contents = new Map(
    names.map((name) => [name, readFile(readFileSync(join(folder, name), 'utf8'))]),
  );
  const modules = new Map(
    [...contents.values()].flatMap((file) => file.modules).map((module) => [module.id, module]),
  );
  const loaded = new Set(contents.get(entry).modules.map(({ id }) => id));
  const roots = [...new Set([...modules.values()].flatMap(({ loads }) => loads))].filter(
    (id) => !loaded.has(id),
  );
  const { files, filesOf } = arrange(roots, modules, loaded);

  const print = ({ id, code, entries, onDemand }) => {
    const names = entries.map(([index, target]) =>
      onDemand.includes(index) && !loaded.has(target) ? [index, -target] : [index, target],
    );
    const later = names.filter(([, name]) => name < 0).map(([, name]) => [name, name]);
    const paths = later.length > 0 ? [['paths', Object.fromEntries(later)]] : [];
    return `${code}${id},${JSON.stringify(Object.fromEntries([...names, ...paths]))});`;
  };
  for (const name of readdirSync(folder)) if (name !== runtime) rmSync(join(folder, name));
  const write = (name, text, type = '.js') => {
    const digest = createHash('sha256').update(text).digest('hex').slice(0, 12);
    writeFileSync(join(folder, name + digest + type), text);
    return name + digest + type;
  };
  const writeModules = (ids) => {
    const data = ids.length === 1 && roots.includes(ids[0]) && readData(modules.get(ids[0]));
    if (data) return write('', data, '.json');
    return write('', COMPILE_AT_ONCE + ids.map((id) => print(modules.get(id))).join('\n'));
  };
  const written = new Map([...files].map(([name, ids]) => [name, writeModules([...ids])]));
  const table = Object.fromEntries(
    [...filesOf].map(([root, own]) => [root, [...own].map((name) => written.get(name))]),
  );
  const start = contents.get(entry);
  const scripts = [
    write('runtime-', withoutMaps(readFileSync(join(folder, runtime), 'utf8')) + loader(table)),
    ...divide([...start.modules.map(print), ...start.starters]).map((part) =>
      write('start-', COMPILE_AT_ONCE + part),
    ),
  ];
  rmSync(join(folder, runtime));
  const tags = scripts.map((name) => `<script src="/${FOLDER}/${name}" defer></script>`).join('');
  const [first, last] = [started[0], started.at(-1)];
  writeFileSync(
    join(build, 'index.html'),
    page.slice(0, first.index) + tags + page.slice(last.index + last[0].length),
  );
}
