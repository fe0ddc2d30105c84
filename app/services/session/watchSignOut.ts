import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/**
 * Call it when something is kept for later. The function that it gives tells whether somebody has signed out since, so
 * that the phone may be another person's. Unlike `watchSessionUser`, it ignores a visitor's sign-in.
 */
export function watchSignOut(): () => boolean {
  const count = VelmoriApiAdapter.signOutCount;
  return () => VelmoriApiAdapter.signOutCount !== count;
}
