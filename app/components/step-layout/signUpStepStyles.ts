import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { StyleSheet } from 'react-native';

const { Text, Primary, White } = LightThemeColors;

function font(weight: 400 | 500 | 'bold', fontSize: number, lineHeight: number) {
  return { fontFamily: getFontFamily({ weight }), fontSize, lineHeight };
}

/** What the pages of all step-by-step flows share. */
export const signUpStepStyles = StyleSheet.create({
  title: { ...font(500, 18, 24), color: Text.DarkGray },
  subtitle: { ...font(400, 14, 20), color: Text.MediumGray },
  subtitleBold: { ...font('bold', 14, 20), color: Text.MediumGray },
  phoneNumber: { ...font(400, 14, 20), color: Primary },
  bigTitleDark: { ...font(500, 28, 40), color: White, textAlign: 'center' },
  subtitleLight: { ...font(500, 18, 24), color: White, textAlign: 'center' },
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  content: { flex: 1, marginHorizontal: unit(2.5) },
  btnViewContent: { flexGrow: 0, marginHorizontal: unit(2.5) },
  passwordIcon: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'nowrap' },
});
