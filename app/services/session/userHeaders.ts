import { VelmoriApiAdapter } from './VelmoriApiAdapter';

/** For an adapter request that acts for the signed-in user: the ID token takes the place of the profile token. */
export async function userHeaders(): Promise<{ Authorization: string | null }> {
  return { Authorization: await VelmoriApiAdapter.getToken() };
}
