import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { Platform, StyleSheet } from 'react-native';

/** What all buttons of the kit have in common. */
export const buttonStyles = StyleSheet.create({
  face: {
    // On phones a button with `width: 'auto'` that nothing stretches takes all the height there is
    // once its label has a second line.
    flexGrow: 1,
    paddingVertical: unit(0.5),
    alignItems: 'center',
    justifyContent: 'center',
    // Keeps the ripple within the corners. Elsewhere it would only cut off the touch margin.
    overflow: Platform.OS === 'android' ? 'hidden' : 'visible',
    outlineOffset: 2,
  },
  label: {
    flexShrink: 1,
    maxWidth: '100%',
    paddingHorizontal: unit(1),
    color: defaultTheme().light,
    fontFamily: getFontFamily({ weight: 500 }),
    fontSize: 14,
    textAlign: 'center',
    textTransform: 'uppercase',
    userSelect: 'none',
  },
});
