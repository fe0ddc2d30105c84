/** A request of the service SDK could not be made for lack of a connection. */
export class HttpRequestConnectionError extends Error {
  override readonly name = 'HttpRequestConnectionError';
  /** As the legacy client names it, so that one check serves the errors of both. */
  readonly type = 'IncompleteRequest';

  constructor(message = 'There is no connection', options?: ErrorOptions) {
    super(message, options);
  }
}
