import { createContext } from 'react';
import type { TimerStore } from './createTimerStore';

export const TimerContext = createContext<TimerStore | undefined>(undefined);
