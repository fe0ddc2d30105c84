import { Emitter } from 'app/utils/Emitter';
import { AccessibilityInfo } from 'react-native';
import type { ReducedMotion } from './reducedMotion';

const events = new Emitter<{ change: undefined }>();
let isOn = false;

function update(isNowOn: boolean) {
  isOn = isNowOn;
  events.emit('change');
}

AccessibilityInfo.addEventListener('reduceMotionChanged', update);
AccessibilityInfo.isReduceMotionEnabled().then(update, () => update(false));

export const reducedMotion: ReducedMotion = {
  isOn: () => isOn,
  subscribe: (onChange) => events.on('change', onChange),
};
