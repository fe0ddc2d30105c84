import { Vibration as Motor } from 'react-native';
import type { Vibration } from './vibration';

export const vibration: Vibration = {
  vibrate: (ms) => Motor.vibrate(ms),
};
