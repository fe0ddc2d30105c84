import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { StyleSheet } from 'react-native';

export const anchorStyles = StyleSheet.create({
  default: { fontFamily: getFontFamily({ weight: 500 }), fontSize: 14, textTransform: 'uppercase' },
  light: { color: defaultTheme().primary },
  dark: { color: defaultTheme().light },
});
