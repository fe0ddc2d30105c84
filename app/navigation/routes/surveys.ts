import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';

export const SurveysRoutes = {
  Main: 'SurveysMain',
} as const;

export const NR1Routes = {
  Survey: 'nr1_survey',
  Result: 'nr1_result',
} as const;

/** What a caller adds to a survey of the remote map. */
export interface SurveyExtraConfig {
  /** Replaces the survey's address. */
  url?: string;
  /** The address is used unchanged, without a query. */
  fullLink?: boolean;
  parameters?: Record<string, string | number | undefined>;
  title?: string;
  subtitle?: string;
  /** The screen stays when the survey ends. */
  blockAutoGoBack?: boolean;
  /** Without a response id when the page left the form instead of submitting it. */
  onFinish?: (responseId?: string) => void;
  /** At every load end of the form's page. */
  onLoad?: () => void;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [SurveysRoutes.Main]: { surveyId: string; surveyExtraConfig?: SurveyExtraConfig; from?: string; widget?: string };
    [NR1Routes.Survey]: TrackerParams;
    [NR1Routes.Result]: TrackerParams & { responseId?: string; title?: string };
  }
}
