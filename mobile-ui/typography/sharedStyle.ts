import { StyleSheet, type TextStyle } from 'react-native';

const styles = new Map<string, TextStyle>();

/** One style object for all texts that look alike. Not for animated values: each key is kept until the app ends. */
export function sharedStyle(key: string, create: () => TextStyle): TextStyle {
  let style = styles.get(key);
  if (!style) {
    style = StyleSheet.create({ style: create() }).style;
    styles.set(key, style);
  }
  return style;
}
