import { I18n } from 'app/config/translations/I18n';
import { FacetIDs, type FacetLevel, FacetLevels } from 'app/services/omvi/OmviResult';

/** The name of a level in the keys of texts. */
export const FacetLevelI18n = { low: 'LOW', medium: 'MEDIUM', high: 'HIGH' } as const;

const HEALTHY_WHEN_HIGH: string[] = [FacetIDs.VolumeDemandControl, FacetIDs.RelationshipColleaguesChief];
/** A share of the average, not of the scale. Scores that are closer to the average count as average. */
const AVERAGE_MARGIN = 0.05;

/** The level as it is shown, in which "high" always means healthy. */
export function convertFacetLevel(facetId: string, level: FacetLevel): FacetLevel {
  if (HEALTHY_WHEN_HIGH.includes(facetId)) return level;
  if (level === FacetLevels.High) return FacetLevels.Low;
  return level === FacetLevels.Low ? FacetLevels.High : level;
}

interface Comparison {
  facetId: string;
  facetName?: string;
  average: number;
  value?: number;
}

/** The sentence that compares a score with the average of all users. */
export function getAverageLevelText({ facetId, facetName, average, value }: Comparison): string {
  const level = convertFacetLevel(facetId, positionOf(value ?? average, average));
  return I18n.t(`OMVI.RESULT.AVERAGE_LEVEL.${FacetLevelI18n[level]}`, { facet: facetName?.toLocaleLowerCase() ?? '' });
}

function positionOf(value: number, average: number): FacetLevel {
  const margin = average * AVERAGE_MARGIN;
  if (value < average - margin) return FacetLevels.Low;
  return value > average + margin ? FacetLevels.High : FacetLevels.Medium;
}
