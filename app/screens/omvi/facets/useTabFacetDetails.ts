import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { MockOmviAnalyticData } from 'app/config/tables/MockOmviAnalyticData';
import { FACET_COLORS } from 'mobile-ui/colors/WellbeingColors';
import { FACET_LEVEL_BANDS } from '../rules/FACET_LEVEL_BANDS';
import { createFacetExtraDetails, type KnownFacet } from '../rules/facetDetails';
import { getAverageLevelText } from '../rules/facetLevels';

/** A facet's texts and colours, which follow its display level. */
export function useTabFacetDetails(facet: KnownFacet) {
  const details = createFacetExtraDetails(facet);
  const { averageLevelText } = useAverageFacetOmvi(facet, details.name);
  return { ...details, averageLevelText, facetStyle: FACET_COLORS[details.level] };
}

/** A facet's reference curve and bands, which follow the service's level. */
export function useOmviResultChartUtils(facet: KnownFacet) {
  const bands = FACET_LEVEL_BANDS[facet.id];
  return {
    points: useAnalyticData().chartPoints[facet.id] ?? [],
    currentData: bands[facet.level],
    dataColors: [bands.high, bands.medium, bands.low],
  };
}

function useAverageFacetOmvi({ id, value }: KnownFacet, facetName: string) {
  const average = useAnalyticData().averages[id] ?? 0;
  return { average, averageLevelText: getAverageLevelText({ facetId: id, average, value, facetName }) };
}

/** The built-in averages or curves stand in where the remote configuration lacks them. */
function useAnalyticData() {
  const remote = useRemoteConfig(RemoteConfigKeys.OmviAnalyticData);
  return {
    averages: remote?.averages ?? MockOmviAnalyticData.averages,
    chartPoints: remote?.chartPoints ?? MockOmviAnalyticData.chartPoints,
  };
}
