const navigationKit = ['bottom-tabs', 'core', 'elements', 'native', 'routers', 'stack'];
const packages = ['expo', 'react-native-screens', ...navigationKit.map((name) => `@react-navigation/${name}`)];
const importDirectly = [require.resolve('./scripts/lib/browser-bundle/importDirectly.js'), { packages }];

// Jest has neither `import()` nor Metro's inline requires, by which a list of screens runs none until it is asked for.
const forJest = {
  plugins: ['@babel/plugin-transform-dynamic-import'],
  overrides: [
    {
      test: (file) => /(screens|lateScreens|lateModules)\.ts$/.test(file ?? ''),
      plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
    },
  ],
};

module.exports = (api) => {
  const presets = ['babel-preset-expo'];
  if (api.env('test')) return { presets, ...forJest };
  return { presets, plugins: api.caller((caller) => caller?.platform === 'web') ? [importDirectly] : [] };
};
