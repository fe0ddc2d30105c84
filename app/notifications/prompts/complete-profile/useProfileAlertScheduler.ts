import type { ScheduledAlertRecord } from 'app/components/alerts/ScheduledAlert';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { COMPLETE_PROFILE_ALERT } from './COMPLETE_PROFILE_ALERT';

/** How far the complete-profile prompt has come. Empty until it is scheduled. */
export function useProfileAlertScheduler(): Partial<ScheduledAlertRecord> {
  return useActionAlert().scheduledAlerts.get(COMPLETE_PROFILE_ALERT) ?? {};
}
