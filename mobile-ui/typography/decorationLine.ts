import type { TextStyle } from 'react-native';

export function decorationLine(underline?: boolean, strike?: boolean): TextStyle['textDecorationLine'] {
  if (underline) return strike ? 'underline line-through' : 'underline';
  return strike ? 'line-through' : 'none';
}
