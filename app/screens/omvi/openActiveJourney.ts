import { NavigationService } from 'app/navigation/NavigationService';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import type { AppThunk } from 'app/store/AppThunk';
import { MyJourneyCreator } from 'app/store/journeys/MyJourneyCreator';

/** Opens the active journey in place of this flow. Its stored data goes first, so that it loads anew. */
export const openActiveJourney = (): AppThunk<void> => (dispatch) => {
  dispatch(MyJourneyCreator.reset());
  NavigationService.replaceNested(MyJourneysRoutes.Root, MyJourneysRoutes.OmviJourney);
};
