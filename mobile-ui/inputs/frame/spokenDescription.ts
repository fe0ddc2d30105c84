import { Platform } from 'react-native';

/** Props that make a screen reader say the line under a field together with the field. */
export function spokenDescription(lineID: string, text: string | undefined, isInvalid: boolean) {
  if (Platform.OS !== 'web') return { accessibilityHint: text };
  return { 'aria-describedby': text ? lineID : undefined, 'aria-invalid': isInvalid };
}
