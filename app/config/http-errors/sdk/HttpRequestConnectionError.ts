/** A request of the service SDK could not be made for lack of a connection. */
export class HttpRequestConnectionError extends Error {
  override readonly name = 'HttpRequestConnectionError';

  constructor(message = 'There is no connection', options?: ErrorOptions) {
    super(message, options);
  }
}
