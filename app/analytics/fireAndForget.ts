/** Runs `send` now. Its failure, thrown at once or rejected later, goes to `onFailure` and never to the caller. */
export function fireAndForget(send: () => unknown, onFailure: (error: unknown) => void): void {
  try {
    Promise.resolve(send()).catch(onFailure);
  } catch (error) {
    onFailure(error);
  }
}
