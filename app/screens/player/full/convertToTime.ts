import { parseMinutes } from 'app/components/content/minutes';

/** "01:05". Minutes do not wrap into hours. */
export function convertToTime(seconds: number): string {
  const { min, sec } = parseMinutes(seconds);
  return [min, sec].map((part) => String(part).padStart(2, '0')).join(':');
}
