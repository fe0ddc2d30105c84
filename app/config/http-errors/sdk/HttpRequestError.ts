/**
 * A request of the service SDK that was neither cancelled nor without connection, and failed.
 * The message holds the server's error text: callers search it for codes such as "EmailNotAvailable".
 */
export class HttpRequestError extends Error {
  override readonly name = 'HttpRequestError';
  readonly status: number | undefined;

  constructor(message: string, status?: number) {
    super(message);
    this.status = status;
  }
}
