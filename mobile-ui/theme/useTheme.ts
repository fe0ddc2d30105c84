import { useContext } from 'react';
import type { ThemeContextValue } from './createTheme';
import { ThemeContext } from './ThemeContext';

export function useTheme(): ThemeContextValue {
  return useContext(ThemeContext);
}
