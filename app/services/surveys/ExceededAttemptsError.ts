/** A questionnaire's result was still not there at the last attempt. */
export class ExceededAttemptsError extends Error {
  readonly type = 'ExceededAttemptsError';

  constructor(message = 'The result was not found in time') {
    super(message);
  }
}
