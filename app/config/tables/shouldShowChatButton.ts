import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { AppointmentStatusReleased } from './AppointmentStatusReleased';

export function shouldShowChatButton<Id>(
  appointments: readonly { professionalId?: Id; status: string }[] | null | undefined,
  professionalId: Id,
): boolean {
  const statuses =
    getRemoteConfigValue(RemoteConfigKeys.AppointmentStatusToChatWithProfessional) || AppointmentStatusReleased;
  return (appointments ?? []).some(
    (appointment) => appointment.professionalId === professionalId && statuses.includes(appointment.status),
  );
}
