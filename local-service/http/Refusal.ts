/**
 * Thrown by a route to answer as the real servers do: `message` is a code, `messageI18n` the text for the user.
 * There is no 403, since the app answers that status by signing out.
 */
export class Refusal extends Error {
  readonly status: number;
  readonly messageI18n: string;
  readonly details: object;

  constructor(
    status: 400 | 401 | 404 | 409 | 422,
    code: string,
    messageI18n: string,
    details: { type?: string; data?: object } = {},
  ) {
    super(code);
    this.status = status;
    this.messageI18n = messageI18n;
    this.details = details;
  }
}
