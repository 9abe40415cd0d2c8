/** In browsers animations run as they are written; their copies as text are for phones alone. */
const webAnimations = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: isWeb ? [webAnimations] : [],
  };
};
