import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { isFromPostSessionRating } from './isFromPostSessionRating';

/** The server's name for the place where a schedule was made. A tag that it has no name for goes as it is. */
export function getActivationOrigin(from?: string): string | undefined {
  if (isFromPostSessionRating(from)) return FROM_TYPE.PostSessionApp;
  if (from === FROM_TYPE.CheckoutSuccessScreen) return FROM_TYPE.CheckoutApp;
  if (from === FROM_TYPE.DashboardCard) return FROM_TYPE.DashboardApp;
  if (from === FROM_TYPE.RecurrenceActivationScreen) return FROM_TYPE.RecurrenceApp;
  return from;
}
