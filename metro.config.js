const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// All projects of a machine share one cache. What is bundled for the browser names files of packages by their place
// (`importDirectly.js`), so another folder and another set of packages need results of their own.
config.cacheVersion = [__dirname, readFileSync(path.join(__dirname, 'package-lock.json'), 'utf8')].join('\n');

// With the switch on, `door.vendor.ts` takes the place of `door.ts`. Without it no vendor code is bundled.
if (process.env.APP_VENDORS === '1') {
  config.resolver.sourceExts = ['vendor.ts', 'vendor.tsx', ...config.resolver.sourceExts];
}

config.resolver.assetExts.push('woff2');

const escapeForPattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const neverBundled = [
  '.build',
  'bench',
  'docs',
  'local-service',
  'e2e',
  'scripts',
  path.join('node_modules', 'firebase-tools'),
];
config.resolver.blockList = [
  config.resolver.blockList ?? [],
  neverBundled.map((folder) => new RegExp(`^${escapeForPattern(path.join(__dirname, folder) + path.sep)}`)),
].flat();

// The markdown package's editor and code block bring a syntax highlighter and a 1.3 MB icon font. Neither is drawn.
const unusedMarkdownPart = /^\.\/(lib\/editor|FenceBlock)$/;

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (unusedMarkdownPart.test(moduleName) && context.originModulePath.includes('react-native-markdown-display')) {
    return { type: 'empty' };
  }
  return context.resolveRequest(context, moduleName, platform);
};

// With a `PORT` of its own, a command shares the machine with others.
if (process.env.PORT) config.maxWorkers = 3;

// A module's code runs when something of it is first used, not when it is imported.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
