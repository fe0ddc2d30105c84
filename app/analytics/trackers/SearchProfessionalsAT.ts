import { createActionTracker } from 'app/analytics/createActionTracker';
import { EventsManagers } from 'app/analytics/tables/EventsManagers';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const RESULTS = { scope: SCOPE_TYPE.Search, subscope: SUBSCOPE_TYPE.Results };

const ofResult = (interaction: string) =>
  createActionTracker({ ...RESULTS, item: ITEM_TYPE.Professional, interaction }, { handler: EventsManagers.ALL });

/** The search's results and their cards. Most share one event name, and differ by their interaction. */
export const SearchProfessionalsAT = {
  resultsDisplay: ofResult(INTERACTION_TYPE.Display),
  professionalImpression: ofResult(INTERACTION_TYPE.Impression),
  professionalTimeClick: ofResult(INTERACTION_TYPE.ClickedTime),
  bookmarkProfessional: ofResult(INTERACTION_TYPE.Bookmark),
  unbookmarkProfessional: ofResult(INTERACTION_TYPE.Unbookmark),
  featuredDisplay: ofResult(INTERACTION_TYPE.DisplayBadge),
  professionalCardClick: ofResult(INTERACTION_TYPE.Click),
  professionalScheduleRightNowBtnClick: ofResult(INTERACTION_TYPE.ClickScheduleNow),
  professionalImageClick: ofResult(INTERACTION_TYPE.ClickImage),
  professionalVideoPresentationClick: ofResult(INTERACTION_TYPE.ClickVideo),
  professionalVideoPlayer: createActionTracker({
    scope: SCOPE_TYPE.Search,
    subscope: SUBSCOPE_TYPE.Professional,
    item: ITEM_TYPE.Video,
    interaction: INTERACTION_TYPE.View,
  }),
  filterToggle: createActionTracker({ ...RESULTS, item: ITEM_TYPE.Filters, interaction: INTERACTION_TYPE.Toggle }),
};
