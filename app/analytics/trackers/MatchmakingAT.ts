import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const welcome = eventsOf(SCOPE_TYPE.Matchmaking, SUBSCOPE_TYPE.Welcome);
const form = eventsOf(SCOPE_TYPE.Matchmaking, SUBSCOPE_TYPE.Form);
const step = eventsOf(SCOPE_TYPE.Matchmaking, SUBSCOPE_TYPE.Step);
const loading = eventsOf(SCOPE_TYPE.Matchmaking, SUBSCOPE_TYPE.Loading);
const results = eventsOf(SCOPE_TYPE.Matchmaking, SUBSCOPE_TYPE.Results);

export const MatchmakingAT = {
  welcomeScreen: welcome(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  startBtnClick: welcome(ITEM_TYPE.Start, INTERACTION_TYPE.Click),
  searchBtnClick: welcome(ITEM_TYPE.Search, INTERACTION_TYPE.Click),

  formScreen: form(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  startFillingOutForm: form(ITEM_TYPE.Flow, INTERACTION_TYPE.Start),
  finishFillingOutForm: form(ITEM_TYPE.Flow, INTERACTION_TYPE.Finished),
  dropOutFlow: form(ITEM_TYPE.Flow, INTERACTION_TYPE.DropOut),

  // Each step sends these under a subscope of its own.
  stepView: step(ITEM_TYPE.Step, INTERACTION_TYPE.View),
  selectableCardClick: step(ITEM_TYPE.Card, INTERACTION_TYPE.Click),
  nextBtnClick: step(ITEM_TYPE.NextButton, INTERACTION_TYPE.Click),
  skipBtnClick: step(ITEM_TYPE.SkipButton, INTERACTION_TYPE.Click),
  setImportanceScale: step(ITEM_TYPE.Scale, INTERACTION_TYPE.Set),
  toggleOption: step(ITEM_TYPE.Option, INTERACTION_TYPE.Toggle),

  loadingScreen: loading(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),

  matchResultsScreen: results(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  editPreferences: results(ITEM_TYPE.Edit, INTERACTION_TYPE.Click),
  loadMore: results(ITEM_TYPE.LoadMore, INTERACTION_TYPE.Click),
  goToSearch: results(ITEM_TYPE.Search, INTERACTION_TYPE.Click),
  videoPlayer: results(ITEM_TYPE.Video, INTERACTION_TYPE.View),
  bookmarkProfessional: results(ITEM_TYPE.Item, INTERACTION_TYPE.Bookmark),
  unbookmarkProfessional: results(ITEM_TYPE.Item, INTERACTION_TYPE.Unbookmark),
  professionalCardView: results(ITEM_TYPE.Item, INTERACTION_TYPE.ProfessionalView),
  scheduleSessionClick: results(ITEM_TYPE.Item, INTERACTION_TYPE.ProfessionalSchedule),
  emptyStateView: results(ITEM_TYPE.Empty, INTERACTION_TYPE.View),
};
