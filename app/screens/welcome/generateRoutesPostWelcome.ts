import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { CONCIERGE_TRIAGE } from 'app/navigation/routes/concierge';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import { JourneysSurveysNames } from 'app/services/journeys/JourneysSurveysNames';
import { WelcomeRoutePostNavigation } from './onboarding/flows/WelcomeRoutePostNavigation';

export interface PostWelcomeDestination {
  /** One of `WelcomeRoutePostNavigation`, or `MyJourneysRoutes.Root` for the screening survey. */
  route?: string;
  params?: object;
}

type Route = PartialState<NavigationState>['routes'][number];

const showingLast = (...routes: Route[]) => ({ index: routes.length - 1, routes });

/** The navigation action that replaces the welcome flow by the home, with the destination, if any, opened above it. */
export function generateRoutesPostWelcome({ route, params = {} }: PostWelcomeDestination = {}) {
  const tabs: Route[] = [{ name: DashboardRoutes.Home, params: {} }];
  const aboveTabs: Route[] = [];

  if (route === MyJourneysRoutes.Root) aboveTabs.push(screeningSurvey());
  else if (route) tabs.push(search(params));
  if (route === WelcomeRoutePostNavigation.TriagePreferenceContextFlow)
    aboveTabs.push({ name: CONCIERGE_TRIAGE, params });

  const mainStack = showingLast({ name: MAIN_SCREEN, params, state: showingLast(...tabs) }, ...aboveTabs);
  return CommonActions.reset(showingLast({ name: MAIN_SCREEN, state: mainStack }));
}

function search(params: object): Route {
  const { Root, Search } = SearchProfessionalsRoutes;
  return { name: Root, params, state: showingLast({ name: Search, params }) };
}

function screeningSurvey(): Route {
  const surveyId = JourneysSurveysNames.Screening;
  const survey = { name: MyJourneysRoutes.Survey, params: { from: FROM_TYPE.PostWelcome, surveyId } };
  return { name: MyJourneysRoutes.Root, params: { surveyId }, state: showingLast(survey) };
}
