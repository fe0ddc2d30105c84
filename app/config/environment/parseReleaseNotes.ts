import { withLogger } from 'app/config/logging/lateLogger';

export function parseReleaseNotes(json: string | undefined): { VERSION: string; RELEASE_NOTES: string } | undefined {
  if (!json) return undefined;
  try {
    // The environment file turns the escaped line breaks of the notes into real ones, which JSON refuses.
    const notes: { version: string; release_notes: string } = JSON.parse(json.replaceAll('\n', '\\n'));
    return { VERSION: notes.version, RELEASE_NOTES: notes.release_notes };
  } catch (error) {
    withLogger((logger) => logger.debug('Could not parse INTERNAL_RELEASE_NOTES from .env file', error));
    return undefined;
  }
}
