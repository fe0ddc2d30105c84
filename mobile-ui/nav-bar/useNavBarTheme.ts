import { NavigationContext } from '@react-navigation/native';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { useColors } from 'mobile-ui/corvel/useColors';
import { useContext, useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { INavBarProps, INavBarTheme } from './INavBarProps';

const LIGHT_THEME: INavBarTheme = {
  statusBar: { barStyle: 'dark-content', translucent: true },
  background: LightThemeColors.Text.White,
  elementsColor: LightThemeColors.Text.DarkGray,
};

/** The colours of a bar. It also gives the status bar the style that suits them. */
export function useNavBarTheme(props: INavBarProps) {
  const { themeColor, themeProps, title } = props;
  const [brandColor] = useColors('brand.pure');
  const darkTheme: INavBarTheme = {
    statusBar: props.statusBar ?? { barStyle: 'light-content', translucent: true },
    background: props.background || brandColor,
    elementsColor: props.elementsColor ?? LightThemeColors.White,
  };
  const theme = themeColor === 'light' ? LIGHT_THEME : darkTheme;
  const statusBar = themeProps?.statusBar ?? theme.statusBar;
  const background = themeProps?.background ?? theme.background;
  const elementsColor = themeProps?.elementsColor ?? theme.elementsColor;

  const { barStyle = 'light-content' } = statusBar;
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    // The status bar belongs to the screen in front, also when the title of a covered one arrives late.
    if (navigation?.isFocused() !== false) StatusBar.setBarStyle(barStyle);
  }, [navigation, barStyle, title, background, elementsColor]);

  // The link colour is the brand colour, and would vanish on it.
  const labelColor = background === brandColor ? elementsColor : undefined;
  return { statusBar, background, elementsColor, labelColor };
}
