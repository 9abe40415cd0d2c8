/*
 * Rewrites a finished web build in place. It reads the scripts that the page names, sorts their
 * modules into those of the start and those imported on demand, and has `arrange` group the latter
 * by the screens that need them. The new files replace the old ones, and the page gets new script
 * tags: first the runtime with the loader and its table of files, then the parts of the start.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { arrange } from './arrange.mjs';
import { divideStart } from './divideStart.mjs';
import { printData, printModule, readFile, withoutMaps } from './metroFile.mjs';
import { printLoader } from './pageLoader.mjs';

const FOLDER = '_expo/static/js/web';

/**
 * Metro puts all code that any two screens share into one file and loads that at the start. This
 * arranges it by who needs it, so that the start doesn't grow with each new screen.
 */
export function splitWebBuild(build) {
  const folder = join(build, FOLDER);
  const read = (name) => readFileSync(join(folder, name), 'utf8');
  const page = readFileSync(join(build, 'index.html'), 'utf8');
  const tags = [...page.matchAll(/<script src="[^"]*\/([^"/]+)" defer><\/script>/g)];
  const [runtime, ...others] = tags.map(([, name]) => name);
  const entry = others.at(-1);
  // A page without the expected runtime and entry is left alone. That includes one already split,
  // whose first script is named `runtime-...`.
  if (!runtime?.startsWith('__expo-metro-runtime') || !entry) return;

  const runtimeCode = withoutMaps(read(runtime));
  const names = readdirSync(folder).filter((name) => name.endsWith('.js') && name !== runtime);
  const built = new Map(names.map((name) => [name, readFile(read(name))]));
  const modules = new Map(
    [...built.values()].flatMap((file) => file.modules).map((module) => [module.id, module]),
  );
  const start = built.get(entry);
  const startIds = new Set(start.modules.map(({ id }) => id));
  const onDemand = new Set([...modules.values()].flatMap(({ loads }) => loads));
  // What the start already holds needs no files of its own.
  const roots = [...onDemand].filter((id) => !startIds.has(id));
  const { files, filesOf } = arrange(roots, modules, startIds);

  // By now the scripts are in memory, so the folder can be emptied.
  for (const name of readdirSync(folder)) rmSync(join(folder, name));
  const write = (text, prefix = '', type = '.js') => {
    // The name follows from the content: changed code gets a new name, and equal text shares one
    // file.
    const digest = createHash('sha256').update(text).digest('hex').slice(0, 12);
    const name = prefix + digest + type;
    writeFileSync(join(folder, name), text);
    return name;
  };
  const print = (module) => printModule(module, startIds);
  const writeModules = (ids) => {
    // The loader finds the number of a JSON file's module by the root that lists the file, so only
    // a root that stands alone in its group can become data.
    const data = ids.length === 1 && roots.includes(ids[0]) && printData(modules.get(ids[0]));
    if (data) return write(data, '', '.json');
    return write(ids.map((id) => print(modules.get(id))).join('\n'));
  };
  const written = new Map([...files].map(([name, ids]) => [name, writeModules([...ids])]));
  const table = Object.fromEntries(
    [...filesOf].map(([root, own]) => [root, [...own].map((name) => written.get(name))]),
  );
  // The runtime must come first: it defines the function that the start's last file calls.
  const scripts = [
    write(runtimeCode + printLoader(table, FOLDER), 'runtime-'),
    ...divideStart(start, print).map((text) => write(text, 'start-')),
  ];
  const newTags = scripts.map((name) => `<script src="/${FOLDER}/${name}" defer></script>`);
  const [first, last] = [tags[0], tags.at(-1)];
  // Everything from the first old tag to the end of the last one gives way to the new tags.
  writeFileSync(
    join(build, 'index.html'),
    page.slice(0, first.index) + newTags.join('') + page.slice(last.index + last[0].length),
  );
}
