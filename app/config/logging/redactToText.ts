/*
 * Redacts a value first, then turns it into text, objects as JSON.
 */
import { redact } from './redact';

export function redactToText(value: unknown): string {
  const safe = redact(value);
  return typeof safe === 'object' ? JSON.stringify(safe) : String(safe);
}
