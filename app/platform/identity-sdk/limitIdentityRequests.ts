const TIME_LIMIT_MS = 4000;
const IDENTITY_REQUEST = /\/(identitytoolkit|securetoken)\.googleapis\.com\//;

/**
 * With a stored user the SDK gives no state before it has asked the server, and waits up to a minute for one that
 * stays silent. It has no setting for that, so its requests are cut short here; it then keeps the stored user.
 * Returns the function that lifts the limit.
 */
export function limitIdentityRequests(): () => void {
  const plainFetch = globalThis.fetch;
  globalThis.fetch = (address: RequestInfo | URL, options?: RequestInit) => {
    if (!IDENTITY_REQUEST.test(String(address))) return plainFetch(address, options);
    const request = new AbortController();
    const timer = setTimeout(() => request.abort(), TIME_LIMIT_MS);
    return plainFetch(address, { ...options, signal: request.signal }).finally(() => clearTimeout(timer));
  };
  return () => {
    globalThis.fetch = plainFetch;
  };
}
