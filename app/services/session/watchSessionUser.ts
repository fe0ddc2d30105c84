import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/** Call it before a request. Afterwards the function that it gives tells whether the person who asked is still here. */
export function watchSessionUser(): () => boolean {
  const userId = VelmoriApiAdapter.currentUserId;
  return () => VelmoriApiAdapter.currentUserId === userId;
}
