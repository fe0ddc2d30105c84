import type { Emitter } from 'app/utils/Emitter';
import { createContext } from 'react';
import type { View } from 'react-native';

export interface ITouchStart {
  target: unknown;
}

export interface IPressOutSide {
  /** Every touch that starts anywhere in the app. */
  observer: Emitter<{ touch: ITouchStart }>;
  /** Calls back for each touch outside the view, until the signal or `unsubscribe` ends it. */
  subscribe(view: View, until: AbortSignal, callback: () => void): { unsubscribe(): void };
}

export const PressOutSideContext = createContext<IPressOutSide | undefined>(undefined);
