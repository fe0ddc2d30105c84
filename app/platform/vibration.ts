import { record } from './recorder';

export interface Vibration {
  vibrate(ms: number): void;
}

export const vibration: Vibration = {
  vibrate: (ms) => record('vibration', 'vibrate', ms),
};
