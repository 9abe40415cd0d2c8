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

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isAnimatedList(name)) return { type: 'empty' };
  return context.resolveRequest(context, entry && name === './index.ts' ? entry : name, platform);
};

module.exports = config;
