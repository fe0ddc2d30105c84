import { LoggerService } from 'app/config/logging/LoggerService';
import type { ScheduledAlertRecord, ScheduledAlerts } from './ScheduledAlert';

/** Only selects, despite its name: the ids of the prompts that may show on this screen, highest priority first. */
export function processModalConditions(records: ScheduledAlerts, currentRoute: string): string[] {
  return [...records.values()]
    .filter((record) => record.active && record.state === 'waiting' && fitsScreen(record, currentRoute))
    .sort((first, second) => (second.priority ?? 0) - (first.priority ?? 0))
    .map((record) => record.scheduleId);
}

export function fitsScreen({ scheduleId, conditions = [] }: ScheduledAlertRecord, route: string): boolean {
  if (conditions.length === 0) LoggerService.debug('Modal condition', scheduleId, 'opened');
  return conditions.every((condition) => condition.type !== 'screens' || condition.screens.includes(route));
}
