import { isRecord } from './isRecord';

/** The claims of a token. The signature is not checked: that is the servers' business. Throws for any other text. */
export function decodeJwt(token: string): Record<string, unknown> {
  const claims = readPayload(token.split('.')[1] ?? '');
  if (!isRecord(claims)) throw new Error('Invalid token');
  return claims;
}

function readPayload(base64Url: string): unknown {
  try {
    const bytes = atob(base64Url.replaceAll('-', '+').replaceAll('_', '/'));
    const escaped = [...bytes].map((byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join('');
    return JSON.parse(decodeURIComponent(escaped));
  } catch {
    // The parser's own message would quote the token.
    return undefined;
  }
}
