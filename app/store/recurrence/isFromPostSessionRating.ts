import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';

export const isFromPostSessionRating = (from?: string) =>
  from === FROM_TYPE.OpenSessionRating ||
  from === FROM_TYPE.PostSessionRating ||
  from === FROM_TYPE.MySessionPostRating;
