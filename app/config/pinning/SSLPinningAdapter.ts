/*
 * Passes each call straight to the platform's pinning and keeps no state. It catches nothing, so a
 * failed start reaches the caller of initialize.
 */
import type { PinningOptions } from 'app/config/tables/defaultPinningOptions';
import { type PinFailure, pinning } from 'app/platform/pinning';

export class SSLPinningAdapter {
  initialize(options: PinningOptions): Promise<boolean> {
    return pinning.initialize(options);
  }

  /** Returns the function that removes the listener. */
  addErrorListener(handler: (failure: PinFailure) => void): () => void {
    return pinning.onError(handler);
  }

  disable(): void {
    pinning.disable();
  }
}
