import { NavigationService } from 'app/navigation/NavigationService';
import { PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import type { Appointment } from 'app/services/appointments/Appointment';
import { profileSlugOf } from 'app/services/appointments/profileSlugOf';

export function openProfessionalProfile(appointment: Appointment, from: string): void {
  NavigationService.navigateNested(PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN, {
    slug: profileSlugOf(appointment),
    id: appointment.professionalId,
    from,
  });
}
