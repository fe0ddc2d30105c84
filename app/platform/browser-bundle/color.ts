import { processColor } from 'react-native';

// In place of the package `color`, for the stack navigator: it asks only how opaque a colour is, and makes one fainter.
export default function Color(text: string) {
  const argb = processColor(text);
  const [alpha, ...rgb] = [24, 16, 8, 0].map((shift) => (typeof argb === 'number' ? (argb >>> shift) & 0xff : 0xff));
  return {
    alpha: (opacity?: number) =>
      opacity === undefined ? Number(alpha) / 0xff : `rgba(${[...rgb, opacity].join(', ')})`,
  };
}
