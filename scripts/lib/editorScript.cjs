const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const { buildSync } = require('esbuild');

const root = join(__dirname, '../..');

/** The script of the page that phones write formatted texts in, with all that it needs. */
function buildEditorScript() {
  const { outputFiles } = buildSync({
    entryPoints: ['app/components/inputs/richText/phone/page.ts'],
    absWorkingDir: root,
    bundle: true,
    minify: true,
    target: ['chrome100', 'safari15'],
    write: false,
  });
  return outputFiles[0].text;
}

/** Makes it a module that the phones' bundles can hold, and gives the path. */
function writeEditorScript() {
  const path = join(root, 'build/editorScript.js');
  mkdirSync(join(root, 'build'), { recursive: true });
  writeFileSync(path, `module.exports = ${JSON.stringify(buildEditorScript())};\n`);
  return path;
}

module.exports = { buildEditorScript, writeEditorScript };
