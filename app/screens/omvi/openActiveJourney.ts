import { NavigationService } from 'app/navigation/NavigationService';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import type { AppThunk } from 'app/store/AppThunk';
import { MyJourneyCreator } from 'app/store/journeys/MyJourneyCreator';

/** The journey takes the flow's place. It finds nothing stored, and so loads anew. */
export const openActiveJourney = (): AppThunk<void> => (dispatch) => {
  dispatch(MyJourneyCreator.reset());
  NavigationService.replaceNested(MyJourneysRoutes.Root, MyJourneysRoutes.OmviJourney);
};
