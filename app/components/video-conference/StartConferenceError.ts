/** A call that could not be started. Its message is a text for the user. */
export class StartConferenceError extends Error {
  override name = 'StartConferenceError';
  /** "alert" when the server refused with a reason of its own, such as the hour. */
  readonly type?: 'alert';
  /** The server refused, with or without a reason: the session may have been moved or cancelled. */
  isRefused = false;

  constructor(message: string, type?: 'alert') {
    super(message);
    this.type = type;
  }
}
