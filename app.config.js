// Plain JavaScript: on Node 20, Expo cannot read a TypeScript configuration with TypeScript 7.
const { existsSync, readFileSync } = require('node:fs');
const { parseEnv } = require('node:util');
const { version } = require('./package.json');

const PURPLE = '#7655E9';

const hasVendors = process.env.APP_VENDORS === '1';

/** A build with vendors takes its addresses and keys from the file that APP_ENV_FILE names. */
const environmentFile = process.env.APP_ENV_FILE;
const environment = environmentFile ? parseEnv(readFileSync(environmentFile, 'utf8')) : {};

const ifPresent = (file) => (hasVendors && existsSync(file) ? file : undefined);

// Android knows a font that is loaded at run time only in the normal weight, and would draw bold text in its own.
const boldFaces = [
  ['FiraSans-Bold', '700Bold', 'normal'],
  ['FiraSans-BoldItalic', '700Bold_Italic', 'italic'],
].map(([fontFamily, face, style]) => ({
  fontFamily,
  fontDefinitions: [
    { path: `./node_modules/@expo-google-fonts/fira-sans/${face}/FiraSans_${face}.ttf`, weight: 700, style },
  ],
}));

const vendorPlugins = [
  '@react-native-firebase/app',
  '@react-native-firebase/auth',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
  '@react-native-firebase/perf',
  '@sentry/react-native/expo',
  ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
];

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Velmori',
  slug: 'velmori',
  version,
  scheme: 'velmori',
  orientation: 'portrait',
  icon: './app/assets/images/icon.png',
  ios: {
    bundleIdentifier: 'com.velmori.ios',
    googleServicesFile: ifPresent('./GoogleService-Info.plist'),
    infoPlist: {
      CFBundleDevelopmentRegion: 'pt-BR',
      NSCameraUsageDescription: 'A câmera é usada nas suas sessões por vídeo.',
      NSMicrophoneUsageDescription: 'O microfone é usado nas suas sessões por vídeo.',
      LSApplicationQueriesSchemes: ['mailto', 'tel'],
      UIBackgroundModes: ['remote-notification'],
    },
  },
  android: {
    package: 'com.velmori.android',
    googleServicesFile: ifPresent('./google-services.json'),
    adaptiveIcon: { foregroundImage: './app/assets/images/adaptive-icon.png', backgroundColor: PURPLE },
    permissions: ['CAMERA', 'RECORD_AUDIO', 'POST_NOTIFICATIONS', 'SCHEDULE_EXACT_ALARM', 'VIBRATE'],
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/images/icon.png' },
  plugins: [
    ['expo-font', { android: { fonts: boldFaces } }],
    'expo-localization',
    'expo-secure-store',
    '@react-native-community/datetimepicker',
    ['expo-notifications', { color: PURPLE }],
    ['expo-splash-screen', { image: './app/assets/images/splash.png', imageWidth: 160, backgroundColor: PURPLE }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Sua permissão nos ajuda a saber quais anúncios trazem pessoas ao Velmori.' },
    ],
    ...(hasVendors ? vendorPlugins : []),
  ],
  experiments: { reactCompiler: true },
  extra: { environment },
};
