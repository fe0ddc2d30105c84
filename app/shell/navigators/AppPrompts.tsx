import { useEmailValidationScheduledAlerts } from 'app/components/auth/email-validation/useEmailValidationScheduledAlerts';
import { useTriageFormScheduledAlerts } from 'app/notifications/prompts/care-screening/useTriageFormScheduledAlerts';
import { useProfileScheduledAlerts } from 'app/notifications/prompts/complete-profile/useProfileScheduledAlerts';
import { useNotificationPermissionModal } from 'app/notifications/prompts/permission/useNotificationPermissionModal';
import { useLostPayments } from 'app/screens/checkout/useLostPayments';
import { useMoodtrackerLoops } from 'app/screens/moodtracker/recommendation/useMoodtrackerLoops';
import { useNavigateToJourneysScheduler } from 'app/screens/post-onboarding/prompts/useNavigateToJourneysScheduler';
import { usePostOnboardingOpeningAlert } from 'app/screens/post-onboarding/prompts/usePostOnboardingOpeningAlert';
import { usePostSessionRatingAlert } from 'app/screens/post-session-rating/usePostSessionRatingAlert';

/**
 * The one place for hooks that schedule an app-wide prompt, or tell the person what the app has found at its start. It
 * is outside the navigation container, so its hooks navigate through `NavigationService` only. Of two prompts with
 * equal priorities, the one whose hook is called first here is shown first.
 */
export function AppPrompts() {
  const { processing } = usePostOnboardingOpeningAlert();
  useNavigateToJourneysScheduler({ isEnabled: !processing });
  usePostSessionRatingAlert();
  useNotificationPermissionModal();
  useTriageFormScheduledAlerts();
  useProfileScheduledAlerts();
  useMoodtrackerLoops();
  useEmailValidationScheduledAlerts();
  useLostPayments();
  return null;
}
