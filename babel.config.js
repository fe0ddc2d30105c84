module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest cannot run `import()` as it stands.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
