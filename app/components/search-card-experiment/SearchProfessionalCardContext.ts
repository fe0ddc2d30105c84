import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import type { RemoteConfigReading } from 'app/config/remote-config/useRemoteConfig';
import { createContext } from 'react';

export interface SearchProfessionalCardValue {
  config: RemoteConfigReading<string>;
  experiment: { start: (params?: EventParams) => void; complete: (params?: EventParams) => void };
  isExpVariantAEnabled: boolean;
}

export const SearchProfessionalCardContext = createContext<SearchProfessionalCardValue | undefined>(undefined);
