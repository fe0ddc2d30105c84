/**
 * A failed request of the service SDK. A cancelled one and one without a connection have errors of their own.
 * The message holds the server's error text: callers search it for codes such as "EmailNotAvailable".
 */
export class HttpRequestError extends Error {
  override readonly name = 'HttpRequestError';
  readonly status: number | undefined;
  /** What the server wrote for the user, ready to show. */
  readonly userText: string | undefined;

  constructor(message: string, status?: number, userText?: string) {
    super(message);
    this.status = status;
    this.userText = userText;
  }
}
