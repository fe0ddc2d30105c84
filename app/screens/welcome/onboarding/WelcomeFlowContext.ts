import { createContext } from 'react';
import type { WelcomeFlowValue } from './machine/useWelcomeFlow';

export const WelcomeFlowContext = createContext<WelcomeFlowValue | undefined>(undefined);
