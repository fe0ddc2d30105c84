export const LOG_OUT_CLEANUP_SUCCESS = 'LOG_OUT_CLEANUP_SUCCESS';

/** The account slice's action at the end of a sign-out, here so that other slices needn't import that slice. */
export interface SignedOut {
  type: typeof LOG_OUT_CLEANUP_SUCCESS;
}
