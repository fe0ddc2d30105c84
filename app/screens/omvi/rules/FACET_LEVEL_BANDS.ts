import type { FacetID, FacetLevel } from 'app/services/omvi/OmviResult';
import { WellbeingColors } from 'mobile-ui/colors/WellbeingColors';

export interface FacetBand {
  min: number;
  max: number;
  color: string;
}

const { healthy, middle, unhealthy } = WellbeingColors.Band;

/** By the service's level. They serve the chart only: the app never derives a level from a value. */
export const FACET_LEVEL_BANDS: Record<FacetID, Record<FacetLevel, FacetBand>> = {
  burnout: {
    low: { min: 0, max: 31.25, color: healthy },
    medium: { min: 31.26, max: 75, color: middle },
    high: { min: 75.01, max: 100, color: unhealthy },
  },
  additionToWork: {
    low: { min: 0, max: 25, color: healthy },
    medium: { min: 25.01, max: 66.67, color: middle },
    high: { min: 66.68, max: 100, color: unhealthy },
  },
  volumeDemandControl: {
    low: { min: 0, max: 52.78, color: unhealthy },
    medium: { min: 52.79, max: 80.56, color: middle },
    high: { min: 80.57, max: 100, color: healthy },
  },
  relationshipColleaguesChief: {
    low: { min: 0, max: 65.28, color: unhealthy },
    medium: { min: 65.29, max: 93.75, color: middle },
    high: { min: 93.76, max: 100, color: healthy },
  },
  workEnvironment: {
    low: { min: 0, max: 25, color: healthy },
    medium: { min: 25.01, max: 68.75, color: middle },
    high: { min: 68.76, max: 100, color: unhealthy },
  },
};
