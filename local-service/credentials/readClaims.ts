import { Fields } from 'local-service/http/Fields';

/** The claims of a JWT, unchecked; none for any other text. */
export function readClaims(token: string): Fields {
  try {
    return new Fields(JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()));
  } catch {
    return new Fields({});
  }
}
