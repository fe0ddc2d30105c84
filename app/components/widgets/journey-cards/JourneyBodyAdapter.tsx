import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { EMBEDDED_PAGE } from 'app/navigation/routes/embedded-page';
import { SurveysRoutes } from 'app/navigation/routes/surveys';
import {
  JourneyKnownActions as Action,
  type JourneyCardBody,
  type JourneyRedirectData,
} from 'app/services/journeys/JourneyCard';
import { JourneyBody } from './JourneyBody';
import { type NamedJourney, useJourneyAction } from './useJourneyAction';

interface IJourneyBodyAdapterProps extends NamedJourney {
  body?: JourneyCardBody | null;
  jumpToTab: (key: string) => void;
  /** Runs first at every press. */
  onPressAction?: () => void;
  refreshAll?: () => void;
}

const EVALUATION_SURVEY = 'journey-evaluations';

/** A card inside a journey's tab. It has more actions than one in the list of journeys, and its presses are tracked. */
export function JourneyBodyAdapter({
  body,
  jumpToTab,
  onPressAction,
  refreshAll,
  ...journey
}: IJourneyBodyAdapterProps) {
  const runCommonAction = useJourneyAction(journey);

  function openEvaluation(url?: string) {
    NavigationService.navigate(SurveysRoutes.Main, {
      surveyId: EVALUATION_SURVEY,
      surveyExtraConfig: {
        url,
        fullLink: true,
        blockAutoGoBack: true,
        title: I18n.t('COORDINATED_CARE_JOURNEY.EVALUATION_TITLE_WEBVIEW'),
        onFinish() {
          MyJourneyATs.care.finishAnswerEvaluation({ journeyId: journey.journeyId });
          // Otherwise the card beneath would go on asking for the answers that were just sent.
          refreshAll?.();
        },
      },
    });
  }

  function onAction(redirect: JourneyRedirectData) {
    const { deeplink, action, redirectUrl, tab } = redirect;
    onPressAction?.();
    if (action === Action.BookSession) MyJourneyATs.care.bookSession({ widgetType: 'appointment', action });
    if (action === Action.EnterSession && deeplink)
      MyJourneyATs.care.enterSession({ widgetType: 'appointment', action });

    if (deeplink) {
      runCommonAction(redirect);
    } else if (action === Action.TabRedirect && tab) {
      MyJourneyATs.care.redirectTab({ widgetType: 'action', action });
      jumpToTab(tab);
    } else if (action === Action.OpenWebview) {
      NavigationService.navigate(EMBEDDED_PAGE, { title: I18n.t('MY_JOURNEYS.PRESCRIPTION'), url: redirectUrl });
    } else if (action === Action.AnswerEvaluation) {
      MyJourneyATs.care.answerEvaluation({ widgetType: 'action', action });
      openEvaluation(redirectUrl);
    } else {
      runCommonAction(redirect);
    }
  }

  return <JourneyBody body={body} onAction={onAction} refreshAll={refreshAll} />;
}
