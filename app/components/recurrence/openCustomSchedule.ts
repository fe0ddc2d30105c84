import { NavigationService } from 'app/navigation/NavigationService';
import { RecurrenceRoutes } from 'app/navigation/routes/recurring-sessions';
import type { RecurrenceAppointmentData } from 'app/services/recurrence/RecurringSchedule';

/** Opens the choice of another time for a series that would begin with this session. */
export function openCustomSchedule({ id, date, professional }: RecurrenceAppointmentData, from?: string): void {
  NavigationService.navigateNested(RecurrenceRoutes.CustomScheduleMain, RecurrenceRoutes.CustomSchedule, {
    id,
    day: date,
    professionalId: professional.id,
    professionalName: professional.name,
    professionalPicture: professional.avatar,
    from,
  });
}
