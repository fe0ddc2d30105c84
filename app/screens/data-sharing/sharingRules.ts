import type { Appointment } from 'app/services/appointments/Appointment';
import { parseInstant } from 'app/services/appointments/parseInstant';
import type { DataSharingPermissions, SharedPermission } from 'app/services/data-sharing/dataSharingApi';

/** While the general permission is off, nothing is shared, whatever the single kinds say. */
export const isShared = (permissions: DataSharingPermissions, kind: SharedPermission) =>
  Boolean(permissions.hasPermission && kind.hasPermission);

export function withAll({ sharedPermissions }: DataSharingPermissions, hasPermission: boolean): DataSharingPermissions {
  return { hasPermission, sharedPermissions: sharedPermissions.map((kind) => ({ ...kind, hasPermission })) };
}

export function withFlipped(permissions: DataSharingPermissions, flipped: SharedPermission): DataSharingPermissions {
  const sharedPermissions = permissions.sharedPermissions.map((kind) => ({
    ...kind,
    hasPermission: isShared(permissions, kind) !== (kind === flipped),
  }));
  return { hasPermission: sharedPermissions.some((kind) => kind.hasPermission), sharedPermissions };
}

export const hasEnded = ({ dayEnd }: Appointment, now: Date) => parseInstant(dayEnd).isBefore(now);

/** The last session that was held or, before the first one, the next. */
export function sessionToMention(appointments: Appointment[], now: Date): Appointment | undefined {
  const latestFirst = appointments
    .filter(({ status }) => status !== 'reschedule_request')
    .sort((a, b) => parseInstant(b.dayEnd).diff(parseInstant(a.dayEnd)));
  return latestFirst.find((appointment) => hasEnded(appointment, now)) ?? latestFirst.at(-1);
}
