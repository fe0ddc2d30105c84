const navigationKit = ['bottom-tabs', 'core', 'elements', 'native', 'routers', 'stack'];
const packages = ['expo', 'react-native-screens', ...navigationKit.map((name) => `@react-navigation/${name}`)];
const importDirectly = [require.resolve('./scripts/lib/browser-bundle/importDirectly.js'), { packages }];

module.exports = (api) => {
  const plugins = [];
  // Jest cannot run `import()` as it stands.
  if (api.env('test')) plugins.push('@babel/plugin-transform-dynamic-import');
  if (api.caller((caller) => caller?.platform === 'web')) plugins.push(importDirectly);
  return { presets: ['babel-preset-expo'], plugins };
};
