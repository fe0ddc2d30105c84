/** A request of the service SDK was cancelled through its signal. */
export class HttpRequestCancelError extends Error {
  override readonly name = 'HttpRequestCancelError';

  constructor(message = 'The request was cancelled', options?: ErrorOptions) {
    super(message, options);
  }
}
