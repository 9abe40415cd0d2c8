/** Shared code below this size isn't worth a request of its own. */
const SMALL = 20_000;
/** Small code that this many screens share goes into one file for all; other is repeated. */
const POPULAR = 4;

/** All that a module needs before it can run, less what the start brings. */
export function collect(root, modules, loaded = new Set()) {
  const found = new Set();
  const waiting = [root];
  while (waiting.length > 0) {
    const id = waiting.pop();
    // An optional package that isn't installed has no module.
    if (found.has(id) || loaded.has(id) || !modules.has(id)) continue;
    found.add(id);
    waiting.push(...modules.get(id).needs);
  }
  return [...found];
}

/** Which files hold the modules of each root: its own, and those that it shares with others. */
export function arrange(roots, modules, loaded) {
  const needs = new Map(roots.map((root) => [root, collect(root, modules, loaded)]));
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
