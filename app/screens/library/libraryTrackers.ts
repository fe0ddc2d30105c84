import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import type { LibrarySection } from 'app/services/content/LibraryHome';

const { Home, Section, Search } = SUBSCOPE_TYPE;

const tracker = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.Library, subscope, item, interaction });

export const LibraryHomeAT = {
  clickContentCard: tracker(Home, ITEM_TYPE.ContentCard, INTERACTION_TYPE.Click),
  expandSection: tracker(Home, ITEM_TYPE.Section, INTERACTION_TYPE.Expand),
  addFilter: tracker(Home, ITEM_TYPE.Filters, INTERACTION_TYPE.Add),
  removeFilter: tracker(Home, ITEM_TYPE.Filters, INTERACTION_TYPE.Remove),
};

export const LibrarySectionAT = {
  clickContentCard: tracker(Section, ITEM_TYPE.ContentCard, INTERACTION_TYPE.Click),
  loadMore: tracker(Section, ITEM_TYPE.LoadMore, INTERACTION_TYPE.Click),
};

export const LibrarySearchAT = {
  contentList: tracker(Search, ITEM_TYPE.Content, INTERACTION_TYPE.List),
  clickContentCard: tracker(Search, ITEM_TYPE.ContentCard, INTERACTION_TYPE.Click),
};

/** A section's queries as they travel in events. */
export function queriesAsText({ main, misc }: LibrarySection['detailsQuery'] = {}) {
  return { mainQuery: main ? JSON.stringify(main) : null, miscQuery: misc ? JSON.stringify(misc) : null };
}
