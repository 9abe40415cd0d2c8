/** The start's last file calls it once the page has all of the start's code. */
export const ALL_IS_DEFINED = '__startIsDefined';

/**
 * Runs in the page: loads all files of a module at once. What is imported on demand goes by its negative
 * number, which is there once all files are: a module that is tried before that would stay broken.
 */
function arrangeLoading(filesOf, folder, allIsDefined) {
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

  // The start asks for files while its own code, which those need, still arrives.
  const start = new Promise((resolve) => {
    globalThis[allIsDefined] = resolve;
  });

  async function load(name) {
    const id = -name;
    await Promise.all([start, ...filesOf[id].map(loadFile)]).catch((cause) => {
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

/** `filesOf` names the files of each module that is imported on demand. */
export const printLoader = (filesOf, folder) =>
  `\n(${arrangeLoading})(${JSON.stringify(filesOf)},"/${folder}/","${ALL_IS_DEFINED}");`;
