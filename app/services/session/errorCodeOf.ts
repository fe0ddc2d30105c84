import { isRecord } from 'app/utils/isRecord';

/** The `code` that errors of the identity provider and `LoginFailure` carry. */
export function errorCodeOf(error: unknown): string | undefined {
  return isRecord(error) && typeof error.code === 'string' ? error.code : undefined;
}
