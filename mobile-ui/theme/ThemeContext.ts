import { createContext } from 'react';
import { createTheme } from './createTheme';
import { TypographyConfig } from './TypographyConfig';

/** Without a provider the light theme holds, so even a crash screen above it can draw text. */
export const ThemeContext = createContext(createTheme('light', TypographyConfig));
