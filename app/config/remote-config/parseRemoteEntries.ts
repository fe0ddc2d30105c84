import { withLogger } from 'app/config/logging/lateLogger';
import type { RemoteConfigEntry } from 'app/platform/remoteConfigClient';
import { fitToDefault } from './fitToDefault';

/** The values that the service has set, each read as JSON where it is JSON. */
export function parseRemoteEntries(
  entries: Record<string, RemoteConfigEntry>,
  defaults: Record<string, unknown>,
): Record<string, unknown> {
  const values: Record<string, unknown> = {};
  for (const [key, entry] of Object.entries(entries)) {
    if (entry.source === 'default') continue;
    const content = contentOf(entry);
    const value = parse(content);
    values[key] = Object.hasOwn(defaults, key) ? checked(key, { content, value }, defaults[key]) : value;
  }
  return values;
}

/** Without a number of days between two tries, a prompt is switched off. */
const isSwitchedOff = (key: string, content: unknown) => key.endsWith('_RETRY_DAYS') && content === '';

/** One slip in a remote value would otherwise crash its readers on every phone. */
function checked(key: string, { content, value }: { content: unknown; value: unknown }, builtIn: unknown): unknown {
  if (isSwitchedOff(key, content)) return content;
  if (typeof builtIn !== 'object') {
    if (typeof value === typeof builtIn) return value;
    // A text made of digits, such as an id, is JSON too.
    if (typeof builtIn === 'string' && typeof value === 'number') return String(content);
  }
  const fitted = typeof builtIn === 'object' ? fitToDefault(value, builtIn) : builtIn;
  if (fitted === builtIn) {
    withLogger((logger) => logger.error(new Error(`The remote value of ${key} is of another kind than its default`)));
  }
  return fitted;
}

function contentOf(entry: RemoteConfigEntry): unknown {
  try {
    return entry.asText();
  } catch (error) {
    withLogger((logger) => logger.debug('[RemoteConfigSnapshot] A value has no text', error));
    return entry.raw;
  }
}

function parse(content: unknown): unknown {
  try {
    return typeof content === 'string' ? JSON.parse(content) : content;
  } catch {
    return content;
  }
}
