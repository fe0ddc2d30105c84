/** How long the splash stays for somebody who goes on from it without a press. */
export const SPLASH_MS = 1000;
