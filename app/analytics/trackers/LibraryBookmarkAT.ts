import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const tracker = eventsOf(SCOPE_TYPE.Profile, SUBSCOPE_TYPE.Bookmark);

export const LibraryBookmarkAT = {
  bookmarkProfessional: tracker(ITEM_TYPE.Professional, INTERACTION_TYPE.Bookmark),
  unbookmarkProfessional: tracker(ITEM_TYPE.Professional, INTERACTION_TYPE.Unbookmark),
  searchProfessionals: tracker(ITEM_TYPE.Professional, INTERACTION_TYPE.Search),
  clickContentCard: tracker(ITEM_TYPE.ContentCard, INTERACTION_TYPE.Click),
  loadMoreContent: tracker(ITEM_TYPE.LoadMore, INTERACTION_TYPE.Click),
  exploreContent: tracker(ITEM_TYPE.Explore, INTERACTION_TYPE.Click),
};
