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

export const firaSans = {
  Light,
  LightItalic,
  Regular,
  Italic,
  Medium,
  MediumItalic,
  SemiBold,
  SemiBoldItalic,
  Bold,
  BoldItalic,
};
