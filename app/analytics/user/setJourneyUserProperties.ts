import { LoggerService } from 'app/config/logging/LoggerService';
import { UsersAnalytics } from './UsersAnalytics';

export function setJourneyUserProperties(isJourneyUser = true, topic?: string): void {
  LoggerService.debug('JourneyUserProperties', `journey_user=${isJourneyUser} | journey_topic=${topic}`);
  UsersAnalytics.setProperties({ journey_user: isJourneyUser, journey_topic: topic ?? null });
}
