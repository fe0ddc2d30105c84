import type { ColorMode } from 'mobile-ui/types';
import { createContext } from 'react';

export const CorvelModeContext = createContext<ColorMode | undefined>(undefined);
