import { withLogger } from 'app/config/logging/lateLogger';
import type { RemoteConfigEntry } from 'app/platform/remoteConfigClient';

/** The values that the service has set, each read as JSON where it is JSON. */
export function parseRemoteEntries(
  entries: Record<string, RemoteConfigEntry>,
  defaults: Record<string, unknown>,
): Record<string, unknown> {
  const values: Record<string, unknown> = {};
  for (const [key, entry] of Object.entries(entries)) {
    if (entry.source === 'default') continue;
    const value = parse(contentOf(entry));
    if (typeof defaults[key] === 'object' && typeof value === 'string' && value !== '') {
      // One typing error in a remote list would otherwise crash its readers on every phone.
      withLogger((logger) => logger.error(new Error(`The remote value of ${key} is not a list or a record`)));
    } else {
      values[key] = value;
    }
  }
  return values;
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
