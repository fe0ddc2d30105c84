import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/** Call it before a request. Afterwards the result tells whether the answer is still for the person who asked. */
export function watchSessionUser(): () => boolean {
  const userId = VelmoriApiAdapter.currentUserId;
  return () => VelmoriApiAdapter.currentUserId === userId;
}
