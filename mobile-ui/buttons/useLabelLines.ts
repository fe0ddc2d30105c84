import { useWindowDimensions } from 'react-native';

/** A button's label stands on one line. With larger letters it may take a second one, and the button grows with it. */
export function useLabelLines(): number {
  return useWindowDimensions().fontScale > 1 ? 2 : 1;
}
