interface IdentityError extends Error {
  code: `auth/${string}`;
}

/** Whether the identity provider refused, in the local and the vendor version alike. */
export function isIdentityError(error: unknown): error is IdentityError {
  return error instanceof Error && 'code' in error && typeof error.code === 'string' && error.code.startsWith('auth/');
}
