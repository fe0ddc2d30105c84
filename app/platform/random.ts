export const random = {
  /** A version 4 id from the secure random source. */
  uuid(): string {
    // `crypto.randomUUID` exists neither on phones nor on pages without TLS.
    const nibble = () => (crypto.getRandomValues(new Uint8Array(1))[0] ?? 0) % 16;
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
      (place === 'x' ? nibble() : 8 + (nibble() % 4)).toString(16),
    );
  },
};
