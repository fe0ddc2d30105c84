// Imports point one way. A layer may import from itself, from those below it, and from the helpers at the bottom.
const LAYERS = [
  ['app/shell'],
  ['app/screens', 'app/storybook'],
  ['app/notifications'],
  ['app/components'],
  ['app/navigation'],
  ['app/store'],
  ['app/analytics'],
  ['app/services'],
  ['app/config', 'mobile-ui'],
  ['app/hooks'],
  ['app/platform', 'app/utils', 'app/assets'],
];

const NEVER_BUNDLED = ['local-service', 'testing', 'e2e', 'bench', 'docs', 'scripts'];

/** Packages that any layer may use. All others belong to a device or a vendor, and need a door. */
const PLAIN_PACKAGES = [
  '@react-navigation',
  'blueimp-md5',
  'expo-linear-gradient',
  'fast-deep-equal',
  'react',
  'react-native',
  'react-native-gesture-handler',
  'react-native-safe-area-context',
  'react-native-svg',
  'react-redux',
  'redux',
  'redux-persist',
  'redux-thunk',
  'reselect',
];

/** Packages that only the folder or file beside them may import. All others use what it exports. */
const WRAPPED_PACKAGES = {
  '@expo-google-fonts': 'mobile-ui/typography',
  '@ronradtke/react-native-markdown-display': 'mobile-ui/markdown',
  '@shopify/flash-list': 'mobile-ui/list',
  dayjs: 'app/utils/dates.ts',
  'react-dom': 'mobile-ui/sheet',
  'react-native-screens': 'mobile-ui/sheet',
  'react-native-tab-view': 'mobile-ui',
};

const isIn = (file, folder) => file === folder || file.startsWith(`${folder}/`);
const isInAny = (file, folders) => folders.some((folder) => isIn(file, folder));
const layerOf = (file) => LAYERS.findIndex((folders) => isInAny(file, folders));

/** Why `file` may not import `target`, a package or a path from the project's root; nothing when it may. */
export function objectionTo(file, target, { isTypeOnly }) {
  if (isInAny(target, NEVER_BUNDLED)) return 'this is no part of the app';
  if (target === 'mobile-ui' && !isIn(file, 'app/storybook')) return 'import from the file that has the thing';
  if (layerOf(target) >= 0) return layerOf(target) < layerOf(file) ? 'imports point downward only' : undefined;

  const [, wrapper] = Object.entries(WRAPPED_PACKAGES).find(([name]) => isIn(target, name)) ?? [];
  if (wrapper) return isTypeOnly || isIn(file, wrapper) ? undefined : `use it through ${wrapper}`;
  return isIn(file, 'app/platform') || isInAny(target, PLAIN_PACKAGES) ? undefined : 'it needs a door in app/platform';
}
