import { runInNewContext } from 'node:vm';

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

export const withoutMaps = (text) =>
  text.replace(/\n\/\/# (sourceMappingURL|debugId)=.*/g, '').trimEnd();

/** The modules of a file, and the lines after them that start the app. */
export function readFile(text) {
  const [body, ...starters] = withoutMaps(text).split(/\n(?=__r\()/);
  return { modules: body.split(/\n(?=__d\()/).map(readModule), starters };
}

/** The module as Metro writes it, save that what the start lacks goes by its negative number. */
export function printModule({ id, code, entries, onDemand }, start) {
  const dependencies = entries.map(([index, target]) =>
    onDemand.includes(index) && !start.has(target) ? [index, -target] : [index, target],
  );
  const later = dependencies.filter(([, name]) => name < 0).map(([, name]) => [name, name]);
  const paths = later.length > 0 ? [['paths', Object.fromEntries(later)]] : [];
  return `${code}${id},${JSON.stringify(Object.fromEntries([...dependencies, ...paths]))});`;
}

/** Below this size it makes no difference how data is read. */
const MUCH_DATA = 50_000;

/** The JSON of a module that is nothing else: browsers read that faster than code. */
export function printData({ code }) {
  const [, data] = code.match(/^__d\(function\([^)]*\)\{\w+\.exports=(\{.*\})\},$/s) ?? [];
  return data?.length > MUCH_DATA ? JSON.stringify(runInNewContext(`(${data})`)) : undefined;
}
