/** The servers expect this text as "Authorization" of a request that has no credential. */
export const NO_CREDENTIAL = 'null';
