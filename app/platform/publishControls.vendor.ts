/** A build for real services offers no switches. */
export function publishControls(_controls: object): void {}
