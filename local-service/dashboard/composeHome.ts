import type { DashboardLayout, DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import type { IAccount } from 'local-service/data/people';
import { careJourneyOf } from 'local-service/rules/careJourney';
import { omviJourneyOf } from 'local-service/rules/describeOmviJourney';
import { submissionsOf } from 'local-service/rules/formSubmissions';
import { subscriptionsOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';
import * as personal from './personalWidgets';
import { checkUp, FIXED, numbered, workplaceSurvey } from './widgets';

export function layoutOf(body: (DashboardWidget | false | undefined)[]): DashboardLayout {
  return {
    header: { widgets: numbered([FIXED.shortcuts]) },
    body: { widgets: numbered(body.flatMap((entry) => entry || [])) },
  };
}

/** A link can lead to the tabs without a sign-in. */
export const composeVisitorsHome = (): DashboardLayout => ({
  header: { widgets: [] },
  body: { widgets: numbered([FIXED.findProfessional, personal.onlineNow()]) },
});

/** Somebody's published home: first what waits for them, then their days, then what else there is. */
export function composeHome(service: Service, account: IAccount): DashboardLayout {
  const { userId, facts } = account;
  const companyPlans = subscriptionsOf(service, userId).filter(({ plan }) => plan.type === 'corporate_subscription');
  const activePlan = companyPlans.find(({ active }) => active)?.plan;
  const isInCare = Boolean(careJourneyOf(service, account));
  const hasAnswered = (form: string) => submissionsOf(service, userId, form).length > 0;
  const mayCreateJourney = Boolean(activePlan && !activePlan.coordinatedCareType && !omviJourneyOf(service, userId));
  const lastCheckUp = submissionsOf(service, userId, 'population-mapping').at(-1);

  return layoutOf([
    companyPlans.some(({ status }) => status === 'incomplete') && FIXED.activateBenefit,
    personal.journeyBeingBuilt(service, account),
    personal.nextSession(service, account),
    personal.sessionInvite(service, account),
    isInCare && FIXED.runningJourney,
    facts.canAnswerNR1 && activePlan && workplaceSurvey(activePlan.name),
    facts.shouldDisplayPopulationMapping && checkUp(lastCheckUp?.submittedAt.toISOString()),
    FIXED.mood,
    personal.openActivities(service, account),
    personal.moodHistory(service, account),
    isInCare && FIXED.referral,
    personal.suggestedContents(service, account),
    personal.recurrenceOffer(service, account),
    mayCreateJourney ? FIXED.createJourney : !hasAnswered('wellbeing-index') && FIXED.omvi,
    FIXED.explore,
    FIXED.orlin,
    personal.onlineNow(),
    !activePlan && companyPlans.some(({ status }) => status === 'canceled') && FIXED.continuity,
    FIXED.dailyTip,
    !hasAnswered('feedback') && FIXED.feedback,
  ]);
}
