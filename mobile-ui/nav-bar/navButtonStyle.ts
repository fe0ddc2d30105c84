import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { StyleSheet } from 'react-native';
import { navIcons } from './navIcons';

const centered = { alignItems: 'center', justifyContent: 'center' } as const;

export const navButtonStyle = StyleSheet.create({
  container: { ...centered, alignSelf: 'stretch' },
  touchable: {
    ...centered,
    flexGrow: 1,
    minWidth: unit(6),
    minHeight: MIN_TOUCH_SIZE,
    borderRadius: unit(1),
    outlineOffset: -4,
  },
  row: { ...centered, flexDirection: 'row', paddingHorizontal: unit(2) },
  iconOnly: { ...centered, width: unit(7) },
  drawing: { ...centered, width: navIcons.svgIconSize, height: navIcons.svgIconSize },
  text: {
    fontFamily: getFontFamily({ weight: 400 }),
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: LightThemeColors.White,
  },
  gapBefore: { marginLeft: unit(1) },
  gapAfter: { marginRight: unit(1) },
});
