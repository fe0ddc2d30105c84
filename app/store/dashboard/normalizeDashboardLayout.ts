import { type DashboardLayout, type DashboardWidget, isDashboardReply } from 'app/services/dashboard/DashboardLayout';
import { hasId } from 'app/services/hasId';
import { readList } from 'app/services/readList';
import { withZones } from 'app/services/withZone';
import { isRecord } from 'app/utils/isRecord';

/** Reads the server's answer. An area that is missing from it is empty, and a broken widget is left out. */
export function normalizeDashboardLayout(answer: unknown): DashboardLayout {
  if (!isDashboardReply(answer)) throw new Error('The reply holds no layout');
  return { header: { widgets: readWidgets(answer.header) }, body: { widgets: readWidgets(answer.body) } };
}

function readWidgets(holder: unknown): DashboardWidget[] {
  return isRecord(holder) && Array.isArray(holder.widgets) ? readList(holder.widgets, toWidget, 'widgets') : [];
}

function toWidget(record: unknown): DashboardWidget | undefined {
  if (!hasId(record) || typeof record.type !== 'string') return undefined;
  const { type, data } = record;
  const session = isRecord(data) && isRecord(data.appointment) && withZones(data.appointment, 'startsAt', 'day');
  return {
    ...record,
    type,
    ...(session && { data: { ...data, appointment: session } }),
    ...('widgets' in record && { widgets: readWidgets(record) }),
  };
}
