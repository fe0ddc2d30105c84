import type { DashboardLayout, DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import type { IAccount } from 'local-service/data/people';
import { careJourneyOf } from 'local-service/rules/careJourney';
import { omviJourneyOf } from 'local-service/rules/describeOmviJourney';
import { submissionsOf } from 'local-service/rules/formSubmissions';
import { companyPlansOf } from 'local-service/rules/subscriptionsOf';
import type { Service } from 'local-service/Service';
import * as personal from './personalWidgets';
import { checkUp, FIXED, numbered, workplaceSurvey } from './widgets';

export function layoutOf(body: (DashboardWidget | false | undefined)[]): DashboardLayout {
  return {
    header: { widgets: numbered([FIXED.shortcuts]) },
    body: { widgets: numbered(body.flatMap((entry) => entry || [])) },
  };
}

/** The home of somebody who is not signed in: a link can lead them to the tabs. */
export const composeVisitorsHome = (): DashboardLayout => ({
  header: { widgets: [] },
  body: { widgets: numbered([FIXED.findProfessional, personal.onlineNow()]) },
});

/** Somebody's published home: first what waits for them, then their days, then what else there is. */
export function composeHome(service: Service, account: IAccount): DashboardLayout {
  const { userId, facts } = account;
  const companyPlans = companyPlansOf(service, userId);
  const activePlan = companyPlans.find(({ active }) => active)?.plan;
  const isInCare = Boolean(careJourneyOf(service, account));
  // With nothing but "master" plans, the care team chooses the professionals: their profiles do not open.
  const mayChoose = !activePlan || companyPlans.some(({ plan }) => plan.coordinatedCareType !== 'master');
  const hasAnswered = (form: string) => submissionsOf(service, userId, form).length > 0;
  const mayCreateJourney = Boolean(activePlan && !activePlan.coordinatedCareType && !omviJourneyOf(service, userId));
  const lastCheckUp = submissionsOf(service, userId, 'population-mapping').at(-1);
  const building = personal.journeyBeingBuilt(service, account);
  const session = personal.nextSession(service, account);
  const keepsDiary = service.state.moodRecords.some(({ profileId }) => profileId === account.profile.profileId);

  return layoutOf([
    companyPlans.some(({ status }) => status === 'incomplete') && FIXED.activateBenefit,
    building,
    // The card of a journey that is being built leads to the first session, so the card to find somebody is left out.
    (session !== FIXED.findProfessional || (mayChoose && !building)) && session,
    personal.sessionInvite(service, account),
    !building && personal.runningJourney(service, account),
    facts.canAnswerNR1 && activePlan && workplaceSurvey(activePlan.name),
    facts.shouldDisplayPopulationMapping && checkUp(lastCheckUp?.submittedAt.toISOString()),
    FIXED.mood,
    personal.openActivities(service, account),
    keepsDiary && personal.moodHistory(service, account),
    isInCare && FIXED.referral,
    personal.suggestedContents(service, account),
    personal.recurrenceOffer(service, account),
    mayCreateJourney ? FIXED.createJourney : !hasAnswered('wellbeing-index') && FIXED.omvi,
    FIXED.explore,
    FIXED.orlin,
    mayChoose && personal.onlineNow(),
    !activePlan && companyPlans.some(({ status }) => status === 'canceled') && FIXED.continuity,
    FIXED.banner,
    FIXED.dailyTip,
    !hasAnswered('feedback') && FIXED.feedback,
  ]);
}
