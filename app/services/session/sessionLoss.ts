import type { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

type Answer = (loss: HttpRequestError) => void;

let answer: Answer | undefined;

/** The caller of a request may do no more than show its failure, so a lost session is told where it is found out. */
export const sessionLoss = {
  /** For the store, which stands above. */
  answerWith(newAnswer: Answer): void {
    answer = newAnswer;
  },
  report: (loss: HttpRequestError): void => answer?.(loss),
};
