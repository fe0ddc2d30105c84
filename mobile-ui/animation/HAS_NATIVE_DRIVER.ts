import { Platform } from 'react-native';

/** The value for `useNativeDriver`: the browser has none, and warns when it is asked for. */
export const HAS_NATIVE_DRIVER = Platform.OS !== 'web';
