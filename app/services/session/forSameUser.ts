import { watchSessionUser } from './watchSessionUser';

interface Handlers<Answer> {
  onAnswer(answer: Answer): void;
  onFailure(error: unknown): void;
}

/**
 * Hands on the outcome of a request that has just been started, unless its user has signed out meanwhile.
 * Gives the answer if it was handed on.
 */
export async function forSameUser<Answer>(
  request: Promise<Answer>,
  { onAnswer, onFailure }: Handlers<Answer>,
): Promise<Answer | undefined> {
  const isSameUser = watchSessionUser();
  try {
    const answer = await request;
    if (!isSameUser()) return undefined;
    onAnswer(answer);
    return answer;
  } catch (error) {
    if (isSameUser()) onFailure(error);
    return undefined;
  }
}
