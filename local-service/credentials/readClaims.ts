import { decodeJwt } from 'app/utils/decodeJwt';
import { Fields } from 'local-service/http/Fields';

/** The claims of a JWT, unchecked; none for any other text. */
export function readClaims(token: string): Fields {
  try {
    return new Fields(decodeJwt(token));
  } catch {
    return new Fields({});
  }
}
