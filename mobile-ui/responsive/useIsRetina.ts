import { PixelRatio } from 'react-native';

export function useIsRetina(): boolean {
  return PixelRatio.get() >= 2;
}
