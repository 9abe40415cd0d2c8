import { collect } from './arrange.mjs';
import { ALL_IS_DEFINED } from './pageLoader.mjs';

/** In characters: smaller files aren't worth a request. */
const SMALLEST_FILE = 200_000;
/** Of a module that needs more than this, each import runs by itself. */
const MUCH_CODE = 250_000;

/**
 * The start's files, in the order in which it runs: an import runs as soon as the code that it needs has
 * arrived, while the browser still reads the next files.
 */
export function divideStart({ modules, starters }, print) {
  const missing = new Map(modules.map((module) => [module.id, module]));
  const files = [''];

  function define(ids) {
    if (files.at(-1).length > SMALLEST_FILE) files.push('');
    const code = ids.map((id) => `${print(missing.get(id))}\n`).join('');
    for (const id of ids) missing.delete(id);
    files.push(files.pop() + code);
  }

  function run(id) {
    const sizeOf = (ids) => ids.reduce((sum, each) => sum + missing.get(each).code.length, 0);
    if (!missing.has(id)) return;
    if (sizeOf(collect(id, missing)) > MUCH_CODE) missing.get(id).needs.forEach(run);
    define(collect(id, missing));
    files.push(`${files.pop()}__r(${id});\n`);
  }

  for (const [, id] of starters.join('').matchAll(/__r\((\d+)\)/g)) run(Number(id));
  // What is left is for later screens, which need all of it.
  define([...missing.keys()]);
  return [...files.slice(0, -1), `${files.at(-1)}${ALL_IS_DEFINED}();\n`];
}
