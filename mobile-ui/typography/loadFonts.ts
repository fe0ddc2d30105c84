import { fonts } from 'app/platform/fonts';
import corvelIcons from 'mobile-ui/corvel/icon/assets/corvel-icon.ttf';
import kitIcons from 'mobile-ui/icons/assets/icomoon.ttf';
import { firaSans } from './firaSans';
import { getFontFamily } from './getFontFamily';

/** Makes the text faces and both icon fonts available to the browser. */
export function loadFonts(): Promise<void> {
  return fonts.load({
    text: {
      'FiraSans-Light': firaSans.Light,
      'FiraSans-Regular': firaSans.Regular,
      'FiraSans-Medium': firaSans.Medium,
      'FiraSans-SemiBold': firaSans.SemiBold,
      'FiraSans-Bold': firaSans.Bold,
      'FiraSans-LightItalic': firaSans.LightItalic,
      [getFontFamily({ italic: true })]: firaSans.Italic,
      'FiraSans-MediumItalic': firaSans.MediumItalic,
      'FiraSans-SemiBoldItalic': firaSans.SemiBoldItalic,
      'FiraSans-BoldItalic': firaSans.BoldItalic,
    },
    icons: { icomoon: kitIcons, 'corvel-icon': corvelIcons },
  });
}
