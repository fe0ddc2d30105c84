import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { SearchProfessionalsAT } from 'app/analytics/trackers/SearchProfessionalsAT';
import { NavigationService } from 'app/navigation/NavigationService';
import { PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import { searchCardTrackingPayload } from 'app/screens/search/state/searchEvents';
import type { ICardProps } from './ICardProps';

export function goToProfessional({
  data,
  date,
  searchPosition,
  trackerParams,
  selectedSubscriptionId,
}: ICardProps): void {
  SearchProfessionalsAT.professionalCardClick(searchCardTrackingPayload(data, searchPosition, trackerParams));
  NavigationService.navigateNested(PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN, {
    slug: data.slug,
    userSubscription: data.userSubscription,
    selectedSubscriptionId,
    from: trackerParams.from ?? FROM_TYPE.SearchScreen,
    date: date.toISOString(),
  });
}
