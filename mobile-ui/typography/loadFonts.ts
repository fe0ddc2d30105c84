import Light from '@expo-google-fonts/fira-sans/300Light/FiraSans_300Light.ttf';
import LightItalic from '@expo-google-fonts/fira-sans/300Light_Italic/FiraSans_300Light_Italic.ttf';
import Regular from '@expo-google-fonts/fira-sans/400Regular/FiraSans_400Regular.ttf';
import Italic from '@expo-google-fonts/fira-sans/400Regular_Italic/FiraSans_400Regular_Italic.ttf';
import Medium from '@expo-google-fonts/fira-sans/500Medium/FiraSans_500Medium.ttf';
import MediumItalic from '@expo-google-fonts/fira-sans/500Medium_Italic/FiraSans_500Medium_Italic.ttf';
import SemiBold from '@expo-google-fonts/fira-sans/600SemiBold/FiraSans_600SemiBold.ttf';
import SemiBoldItalic from '@expo-google-fonts/fira-sans/600SemiBold_Italic/FiraSans_600SemiBold_Italic.ttf';
import Bold from '@expo-google-fonts/fira-sans/700Bold/FiraSans_700Bold.ttf';
import BoldItalic from '@expo-google-fonts/fira-sans/700Bold_Italic/FiraSans_700Bold_Italic.ttf';
import { fonts } from 'app/platform/fonts';
import corvelIcons from 'mobile-ui/corvel/icon/assets/corvel-icon.ttf';
import kitIcons from 'mobile-ui/icons/assets/icomoon.ttf';
import { getFontFamily } from './getFontFamily';

/** Makes the text faces and both icon fonts available. Phones must wait for it before they draw any text. */
export function loadFonts(): Promise<void> {
  return fonts.load({
    text: {
      'FiraSans-Light': Light,
      'FiraSans-Regular': Regular,
      'FiraSans-Medium': Medium,
      'FiraSans-SemiBold': SemiBold,
      'FiraSans-Bold': Bold,
      'FiraSans-LightItalic': LightItalic,
      [getFontFamily({ italic: true })]: Italic,
      'FiraSans-MediumItalic': MediumItalic,
      'FiraSans-SemiBoldItalic': SemiBoldItalic,
      'FiraSans-BoldItalic': BoldItalic,
    },
    icons: { icomoon: kitIcons, 'corvel-icon': corvelIcons },
  });
}
