/** "ana@exemplo.com.br" becomes "a***@exemplo.com.br": enough for its owner to know it. */
export function maskEmail(email: string): string {
  return email.replace(/^(.).*@/, '$1***@');
}
