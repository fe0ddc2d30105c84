import type { Identifier } from 'app/services/Identifier';

export const MyJourneysRoutes = {
  Root: 'journeys_main',
  Home: 'journeys',
  OmviJourney: 'journey_omvi',
  CoordinatedCareJourney: 'journey_care',
  Survey: 'GUIDED_JOURNEY_SURVEY',
  SurveyResult: 'GUIDED_JOURNEY_SURVEY_RESULT',
  StartGuidedJourney: 'GUIDED_JOURNEY_START',
  PreparingGuidedJourney: 'GUIDED_JOURNEY_PREPARING',
} as const;

export const OmviJourneyTabRoutes = { Content: 'journey_omvi_content', Session: 'journey_omvi_session' } as const;

interface JourneyParams {
  journeyId?: Identifier | null;
  title?: string;
  from?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    /** With `unlock`, every dimension is shown open. */
    [MyJourneysRoutes.OmviJourney]: {
      unlock?: boolean | string;
      forceReload?: boolean;
      from?: string;
      widget?: string;
    };
    /** `tab` is the key of the tab to load first. */
    [MyJourneysRoutes.CoordinatedCareJourney]: JourneyParams & { tab?: string };
    [MyJourneysRoutes.Survey]: { surveyId: string; from?: string; widget?: string };
    [MyJourneysRoutes.SurveyResult]: { from?: string };
    [MyJourneysRoutes.StartGuidedJourney]: JourneyParams;
  }
}
