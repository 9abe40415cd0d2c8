const { getDefaultConfig } = require('expo/metro-config');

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

// In browsers, Animated would bring all lists along to the start. Nobody animates a whole list.
const isAnimatedList = (name) => /\/Animated(Flat|Section)List$/.test(name);

// Of GraphQL the client needs the language alone, not the server's types, validation and execution.
const shortened = { graphql: 'graphql/language' };

// The calendar's grid of hours gets its days from the app, which knows where midnight is missing, and
// the events on a page, which the app draws in steps.
const gridFolder = `${__dirname}/app/features/calendar/timeline`;
const gridParts = {
  './utils/utils': `${gridFolder}/gridDays.ts`,
  './Events': `${gridFolder}/PageEvents.tsx`,
};

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isAnimatedList(name)) return { type: 'empty' };
  const gridPart = context.originModulePath.includes('calendar-kit') && gridParts[name];
  if (gridPart) return { type: 'sourceFile', filePath: gridPart };
  const wanted = entry && name === './index.ts' ? entry : (shortened[name] ?? name);
  return context.resolveRequest(context, wanted, platform);
};

// Expo's own tries the module before its files are loaded: one that comes before the code that it
// shares with others would fail for good.
config.transformer.asyncRequireModulePath = 'metro-runtime/src/modules/asyncRequire';

module.exports = config;
