const { getDefaultConfig } = require('expo/metro-config');

const { writeEditorScript } = require('./scripts/lib/editorScript.cjs');

const config = getDefaultConfig(__dirname);

// The reader of QR codes for browsers that have none.
config.resolver.assetExts.push('wasm');

// Settings are written into the compiled code, so code compiled with others must not be reused.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// The gallery of controls and the empty app of the benchmark start in the app's place.
const entry = process.env.APP_ENTRY;

// The calendar's grid of hours gets its days from the app, which knows where midnight is missing, and
// the events on a page, which the app draws in steps.
const gridFolder = `${__dirname}/app/features/calendar/timeline`;
const gridParts = {
  './utils/utils': `${gridFolder}/gridDays.ts`,
  './Events': `${gridFolder}/PageEvents.tsx`,
};
const { version } = require('@howljs/calendar-kit/package.json');
if (version !== '2.5.6') {
  throw new Error(
    `metro.config.js replaces two files of calendar-kit 2.5.6, and ${version} is installed: compare them with the app's, then name the new version here.`,
  );
}

// Phones show the editor of formatted texts as a page of its own, whose script is made anew at each start.
const editorScript = writeEditorScript();

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'editor-script') return { type: 'sourceFile', filePath: editorScript };
  const gridPart = context.originModulePath.includes('calendar-kit') && gridParts[name];
  if (gridPart) return { type: 'sourceFile', filePath: gridPart };
  return context.resolveRequest(context, entry && name === './index.ts' ? entry : name, platform);
};

module.exports = config;
