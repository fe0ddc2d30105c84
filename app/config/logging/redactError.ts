import { redactToText } from './redactToText';

const MAX_CAUSES = 3;

/**
 * What a crash reporter may have of a thrown value: its name, its stack, and its redacted message and causes.
 * Other fields stay behind, since they can hold a server's whole reply.
 */
export function redactError(thrown: unknown, causesLeft = MAX_CAUSES): Error {
  if (!(thrown instanceof Error)) return new Error(redactToText(thrown));

  const safe = new Error(redactToText(thrown.message));
  safe.name = thrown.name;
  // A stack begins with the message. Its frames must stay as they are, for the source maps.
  safe.stack = thrown.stack?.replace(thrown.message, () => safe.message);
  if (thrown.cause !== undefined && causesLeft > 0) safe.cause = redactError(thrown.cause, causesLeft - 1);
  return safe;
}
