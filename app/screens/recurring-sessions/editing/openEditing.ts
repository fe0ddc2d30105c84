import { NavigationService } from 'app/navigation/NavigationService';
import { RecurringSessionsRoutes } from 'app/navigation/routes/recurring-sessions';
import type { RecurringSchedule } from 'app/services/recurrence/RecurringSchedule';

export const openEditing = (recurrence: RecurringSchedule) =>
  NavigationService.navigateNested(RecurringSessionsRoutes.Main, RecurringSessionsRoutes.Editing, { recurrence });
