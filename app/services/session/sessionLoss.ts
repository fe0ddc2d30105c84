import type { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

type Answer = (loss: HttpRequestError) => void;

let answer: Answer | undefined;

/** Tells the store that a session is lost, since the caller of the failed request may only show an error. */
export const sessionLoss = {
  /** The store registers here what to do then, since this folder must not import the store. */
  answerWith(newAnswer: Answer): void {
    answer = newAnswer;
  },
  report: (loss: HttpRequestError): void => answer?.(loss),
};
