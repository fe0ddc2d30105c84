import { I18n } from 'app/config/translations/I18n';
import type { Facet, FacetID, OmviResult } from 'app/services/omvi/OmviResult';
import { convertFacetLevel, FacetLevelI18n } from './facetLevels';

const OmviFacetI18nKeys = {
  burnout: 'BURNOUT',
  additionToWork: 'ADDITION_TO_WORK',
  volumeDemandControl: 'VOLUME_DEMAND_CONTROL',
  relationshipColleaguesChief: 'RELATIONSHIP_COLLEAGUES_CHIEF',
  workEnvironment: 'WORK_ENVIRONMENT',
} as const satisfies Record<FacetID, string>;

export type KnownFacet = Facet & { id: FacetID };

/** The facets that the app has texts and colours for, in the service's order. */
export function knownFacetsOf(result?: OmviResult): KnownFacet[] {
  const facets = Array.isArray(result?.category) ? result.category : [];
  return facets.filter(
    (facet): facet is KnownFacet =>
      Object.hasOwn(OmviFacetI18nKeys, facet?.id) && Object.hasOwn(FacetLevelI18n, facet.level),
  );
}

/** A facet's display level and the texts that go with it. */
export function createFacetExtraDetails(facet: KnownFacet) {
  const level = convertFacetLevel(facet.id, facet.level);
  const base = `OMVI.RESULT.DETAILS.${OmviFacetI18nKeys[facet.id]}` as const;
  const levelKey = FacetLevelI18n[level];
  return {
    level,
    name: I18n.t(`${base}.NAME`),
    title: I18n.t(`${base}.TITLE`),
    subtitle: I18n.t(`${base}.SUBTITLE`),
    info: I18n.t(`${base}.INFO`),
    levelText: I18n.t(`OMVI.RESULT.LEVEL_CATEGORY.${levelKey}`),
    highlight: I18n.t(`${base}.${levelKey}.HIGHLIGHT`),
    description: I18n.t(`${base}.${levelKey}.DESCRIPTION`),
  };
}

/** One tab for each facet. */
export function generateCategoryRoute(category: KnownFacet[] = []) {
  return category.map((item) => ({ key: item.id, title: createFacetExtraDetails(item).title, item }));
}
