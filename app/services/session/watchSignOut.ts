import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/**
 * For what is kept until later: afterwards the result tells whether somebody has signed out since, and the phone may be
 * another person's. A visitor's sign-in changes nothing; see `watchSessionUser` for what it does change.
 */
export function watchSignOut(): () => boolean {
  const count = VelmoriApiAdapter.signOutCount;
  return () => VelmoriApiAdapter.signOutCount !== count;
}
