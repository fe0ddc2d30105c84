import type { TrackingConsentState } from 'app/config/tracking/TrackingConsentState';
import { createContext } from 'react';

export interface AppTrackingTransparencyValue extends Partial<TrackingConsentState> {
  requestPermission: () => Promise<boolean>;
}

export const AppTrackingTransparencyContext = createContext<AppTrackingTransparencyValue | undefined>(undefined);
