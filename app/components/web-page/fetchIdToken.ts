import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { withTimeLimit } from 'app/utils/withTimeLimit';

const TIME_LIMIT_MS = 15_000;

/** The signed-in user's ID token, for a page of the service. Null when nobody is signed in. */
export function fetchIdToken(): Promise<string | null> {
  const fetching = VelmoriApiAdapter.getIdentityUser().then((user) => user?.idToken(false) ?? null);
  return withTimeLimit(fetching, TIME_LIMIT_MS);
}
