import type { AnalyticsUser } from './AnalyticsUser';

/** The services take texts only, and the id by a call of its own. */
export function toPropertyTexts({ id_user: _id, ...properties }: AnalyticsUser): Record<string, string> {
  return Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, toText(value)]));
}

function toText(value: unknown): string {
  return (typeof value === 'string' ? value : JSON.stringify(value)) || 'null';
}
