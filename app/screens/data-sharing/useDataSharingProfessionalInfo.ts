import { useRequest } from 'app/components/requests/useRequest';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { Appointment } from 'app/services/appointments/Appointment';
import { AppointmentsApi } from 'app/services/appointments/AppointmentsApi';
import { parseInstant } from 'app/services/appointments/parseInstant';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { ProfessionalService } from 'app/services/professionals/ProfessionalService';
import { hasEnded, sessionToMention } from './sharingRules';

/** Who the professional is, and a line about the user's sessions with them. What the caller passes is not fetched. */
export function useDataSharingProfessionalInfo(
  professionalId: Identifier | undefined,
  givenProfessional?: Professional,
  givenAppointment?: Appointment,
) {
  const t = useTranslation('DATA_SHARING');

  async function load(id: Identifier) {
    const professional = givenProfessional ?? (await ProfessionalService.getById(id));
    const now = new Date();
    const session = givenAppointment ?? sessionToMention((await AppointmentsApi.getByProfessional(id)).items, now);
    if (!session) return { professional };
    const sessionDate = parseInstant(session.dayEnd).format('DD/MM/YYYY');
    return { professional, sessionLabel: t(hasEnded(session, now) ? 'LAST_SESSION' : 'NEXT_SESSION', { sessionDate }) };
  }

  return useRequest(() => load(professionalId ?? ''), [professionalId], {
    scope: 'useDataSharingProfessionalInfo',
    enabled: professionalId !== undefined,
  });
}
