module.exports =
  process.env.APP_BROWSER_EXPORT === '1' ? require('../../babel.config') : { presets: ['babel-preset-expo'] };
