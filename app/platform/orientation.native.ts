import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './orientation';
import { record } from './recorder';

export const orientation: Orientation = {
  lockPortrait() {
    // Tablets that share their screen between apps refuse the lock; the app works all the same.
    lockAsync(OrientationLock.PORTRAIT_UP).catch((error) => record('orientation', 'refused', error));
  },
};
