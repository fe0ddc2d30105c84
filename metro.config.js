const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// With the switch on, `door.vendor.ts` takes the place of `door.ts`. Without it no vendor code is bundled.
if (process.env.APP_VENDORS === '1') {
  config.resolver.sourceExts = ['vendor.ts', 'vendor.tsx', ...config.resolver.sourceExts];
}

config.resolver.assetExts.push('woff2');

const escapeForPattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const neverBundled = [
  '.build',
  'bench',
  'local-service',
  'e2e',
  'scripts',
  path.join('node_modules', 'firebase-tools'),
];
config.resolver.blockList = [
  config.resolver.blockList ?? [],
  neverBundled.map((folder) => new RegExp(`^${escapeForPattern(path.join(__dirname, folder) + path.sep)}`)),
].flat();

// Imports inside packages that would add 190 KB to the browser's start script, and what answers them instead.
const browserStandIns = [
  { inPackage: '@react-navigation/stack', request: /\/InteractionManager$/, file: 'InteractionManager.ts' },
  { inPackage: '@react-navigation/stack', request: /^color$/, file: 'color.ts' },
  { inPackage: '@react-navigation', request: /\/(Header|BottomTabItem)\.js$/, file: 'unusedNavigation.ts' },
  {
    inPackage: '@react-navigation/native',
    request: /(StateFromPath|ActionFromState|PathConfig)\.js$/,
    file: 'unusedNavigation.ts',
  },
  { inPackage: '@react-navigation', request: /^react-native-screens$/, file: 'screens.ts' },
  { inPackage: 'react-native-web', request: /\/Animated(Flat|Section)List$/, file: 'AnimatedList.ts' },
];
// The markdown package's editor and code block bring a syntax highlighter and a 1.3 MB icon font. Neither is drawn.
const unusedMarkdownPart = /^\.\/(lib\/editor|FenceBlock)$/;

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (unusedMarkdownPart.test(moduleName) && context.originModulePath.includes('react-native-markdown-display')) {
    return { type: 'empty' };
  }
  const standIn = browserStandIns.find(
    ({ inPackage, request }) =>
      platform === 'web' && request.test(moduleName) && context.originModulePath.includes(path.normalize(inPackage)),
  );
  return standIn
    ? { type: 'sourceFile', filePath: path.join(__dirname, 'app/platform/browser-bundle', standIn.file) }
    : context.resolveRequest(context, moduleName, platform);
};

// Set by the commands when they export the browser app, so that phones keep Metro's own minifier.
if (process.env.APP_BROWSER_EXPORT === '1') {
  config.transformer.minifierPath = require.resolve('./scripts/lib/browser-bundle/minify.js');
}

// A module's code runs when something of it is first used, not when it is imported.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
