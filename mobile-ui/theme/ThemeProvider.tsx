import { toColorMode } from 'mobile-ui/colors/toColorMode';
import { MediaQueryProvider } from 'mobile-ui/responsive/MediaQueryProvider';
import type { IResponsiveScreenBreaks, ITypographyConfig } from 'mobile-ui/types';
import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { createTheme } from './createTheme';
import { ThemeContext } from './ThemeContext';
import { TypographyConfig } from './TypographyConfig';

interface IThemeProviderProps {
  typography?: ITypographyConfig;
  responsiveBreaks?: IResponsiveScreenBreaks;
  children?: ReactNode;
}

export function ThemeProvider({ typography = TypographyConfig, responsiveBreaks, children }: IThemeProviderProps) {
  const mode = toColorMode(useColorScheme());
  return (
    <ThemeContext value={createTheme(mode, typography)}>
      <MediaQueryProvider responsiveBreaks={responsiveBreaks}>{children}</MediaQueryProvider>
    </ThemeContext>
  );
}
