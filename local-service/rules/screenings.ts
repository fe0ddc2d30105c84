import type { ScreeningJourneyType } from 'app/services/journeys/ScreeningJourneyType';
import type { IAccount } from 'local-service/data/people';
import type { Service } from 'local-service/Service';
import { type IFormSubmission, levelOf, scoreOf } from './formSubmissions';
import { subscriptionsOf } from './subscriptionsOf';

/** A screening plan opens the questionnaire until it has been answered. */
export function canAnswerScreening(service: Service, { userId, facts }: IAccount): boolean {
  const hasPlan = subscriptionsOf(service, userId).some(({ plan }) => plan.coordinatedCareType === 'screening');
  return facts.canAnswer || (hasPlan && !service.state.screenings.some((held) => held.userId === userId));
}

/** Invented for the demo, like its questions: nobody may be triaged by it. */
function topicOf(sent: IFormSubmission): ScreeningJourneyType {
  const level = (group: string) => levelOf(scoreOf(sent, group));
  if (level('risk') === 'high') return 'SUICIDE';
  if (level('pregnancy') === 'high') return 'PREGNANCY';
  if (level('mood') === 'high') return 'SEVERE_DEPRESSION';
  if (level('anxiety') === 'high') return 'ANXIETY_STEP';
  if (level('anxiety') === 'medium') return 'ANXIETY';
  if (level('mood') === 'medium') return 'MODERATE_DEPRESSION';
  if (level('sleep') === 'high') return 'EXHAUSTION';
  return level('sleep') === 'medium' ? 'OMVI' : 'LIFE_QUALITY';
}

/** Keeps the result of a sent questionnaire, and closes it. A journey that exists goes on under the new topic. */
export function recordScreening(service: Service, account: IAccount, sent: IFormSubmission): void {
  const { userId } = account;
  const held = service.state.screenings.find((screening) => screening.userId === userId);
  if (held) held.result = topicOf(sent);
  else service.state.screenings.push({ userId, result: topicOf(sent), journeyId: String(service.nextId()) });
  account.facts.canAnswer = false;
}
