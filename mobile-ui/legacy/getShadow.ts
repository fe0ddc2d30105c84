import type { ViewStyle } from 'react-native';
import { ShadowSize } from './ShadowSize';

const SHADOWS: Record<number, ViewStyle> = {
  [ShadowSize.M]: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.29,
    shadowRadius: 4.65,
    elevation: 7,
  },
  [ShadowSize.L]: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 10 },
    shadowOpacity: 0.51,
    shadowRadius: 13.16,
    elevation: 20,
  },
};

export function getShadow(size: ShadowSize): ViewStyle | undefined {
  return SHADOWS[size];
}
