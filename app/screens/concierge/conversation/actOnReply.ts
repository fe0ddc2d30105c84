import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { LoggerService } from 'app/config/logging/LoggerService';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import { NavigationService } from 'app/navigation/NavigationService';
import { CONCIERGE_RESULT } from 'app/navigation/routes/concierge';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { EMOTIONS_SCREEN, MOODTRACKER_STACK } from 'app/navigation/routes/moodtracker';
import { TriageRecommendationsRoutes } from 'app/navigation/routes/triage-recommendations';
import { PushNotificationService } from 'app/notifications/push/PushNotificationService';
import { PellixAT } from 'app/screens/concierge/PellixAT';
import type { ContextFlowReply, ContextVariables } from 'app/services/context-flow/ContextFlowMessage';
import type { Identifier } from 'app/services/Identifier';

const ClientActions = {
  ENABLE_NOTIFICATIONS: 'enable_notifications',
  OPEN_PROFESSIONAL_RECOMMENDATIONS: 'open_professional_recommendations',
  OPEN_MOOD_TRACKER: 'open_moodtracker',
  OPEN_DASHBOARD: 'open_dashboard',
  TRIAGE_PROFESSIONAL_RECOMMEND: 'triage_recommend_professional',
} as const;

export interface Answer {
  nodeId: Identifier;
  reply: ContextFlowReply;
  /** How many options the message offered; absent for a typed answer and for an option inside a balloon. */
  optionsCount?: number;
}

/** All that an answer does on the phone before it is sent: its link, its actions in their fixed order, its event. */
export function actOnReply({ nodeId, reply, optionsCount }: Answer, contextVariables: ContextVariables): void {
  const { link, type, actions } = reply;
  const payload = { nodeId: String(nodeId), linkUrl: link };
  const names = (action: string) => Array.isArray(actions) && actions.includes(action);

  if (link) {
    PellixAT.message.clickedLink(payload);
    void DeepLinkService.openDeepLink(link);
  }

  if (names(ClientActions.ENABLE_NOTIFICATIONS)) {
    enableNotifications().catch((error) => LoggerService.error(error, { scope: 'actOnReply' }));
  }
  if (names(ClientActions.OPEN_PROFESSIONAL_RECOMMENDATIONS)) NavigationService.navigate(CONCIERGE_RESULT);
  if (names(ClientActions.TRIAGE_PROFESSIONAL_RECOMMEND)) {
    NavigationService.replace(TriageRecommendationsRoutes.Professional, { contextVariables, from: FROM_TYPE.Pellix });
  }
  if (names(ClientActions.OPEN_MOOD_TRACKER)) {
    NavigationService.navigateNested(MOODTRACKER_STACK, EMOTIONS_SCREEN, { contextFlow: true });
  }
  if (names(ClientActions.OPEN_DASHBOARD)) {
    PellixAT.message.close(payload);
    NavigationService.navigate(DashboardRoutes.Home);
  }

  if (type) PellixAT.message.replied(payload);
  else if (!link && optionsCount) PellixAT.message[optionsCount > 1 ? 'option' : 'requestedMore'](payload);
}

async function enableNotifications(): Promise<void> {
  if (await PushNotificationService.canRequestPermission()) await PushNotificationService.requestPermission();
  else PushNotificationService.navigateToSettings();
}
