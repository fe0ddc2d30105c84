export const LOG_OUT_CLEANUP_SUCCESS = 'LOG_OUT_CLEANUP_SUCCESS';

/** The account's last word in a sign-out, for slices that listen to it without knowing the account slice. */
export interface SignedOut {
  type: typeof LOG_OUT_CLEANUP_SUCCESS;
}
