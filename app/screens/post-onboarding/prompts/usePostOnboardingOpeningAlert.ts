import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { usePersonalAlert } from 'app/components/alerts/usePersonalAlert';
import { NavigationService } from 'app/navigation/NavigationService';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { PostOnboardingRoutes } from 'app/navigation/routes/post-onboarding';
import { usePostOnboardingResource } from './usePostOnboardingResource';

const POST_ONBOARDING_OPENING_ALERT_ID = '@postOnboarding/OPENING_ALERT';

function openFlow(): void {
  NavigationService.navigateNested(PostOnboardingRoutes.Main, PostOnboardingRoutes.Form, { from: FROM_TYPE.Modal });
}

/** Opens the flow over the home when the server says that it is due. */
export function usePostOnboardingOpeningAlert() {
  const { resource, isFetched, processing } = usePostOnboardingResource();
  const active = Boolean(resource?.data?.shouldDisplay);

  const alert = usePersonalAlert({
    scheduleId: POST_ONBOARDING_OPENING_ALERT_ID,
    active,
    priority: 9,
    config: { mode: 'custom', immediatelyDone: true, callback: openFlow },
    conflict: { behavior: 'delay', seconds: 60 },
    conditions: [{ type: 'screens', screens: [MAIN_SCREEN, DashboardRoutes.Home] }],
  });

  return { alert, active, isFetched, processing };
}
