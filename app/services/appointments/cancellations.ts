import type { Identifier } from 'app/services/Identifier';

/** Every cancellation since the app was started, also those that the server refused. */
const cancellations: { sessionId: Identifier; isAnswered: boolean }[] = [];

/** Makes a cancellation known before its answer, or a payment that is under way could still charge for the session. */
export async function announceCancellation(sessionId: Identifier, request: Promise<unknown>): Promise<void> {
  const cancellation = { sessionId, isAnswered: false };
  cancellations.push(cancellation);
  await request.finally(() => {
    cancellation.isAnswered = true;
  });
}

/** Call it before a payment. Afterwards the result tells whether the session is being cancelled, or was meanwhile. */
export function watchCancellation(sessionId: Identifier | undefined): () => boolean {
  const former = cancellations.filter(({ isAnswered }) => isAnswered);
  return () => cancellations.some((one) => one.sessionId === sessionId && !former.includes(one));
}
