/** Who the person is, and what they typed. A company's code may be an e-mail or a CPF too. */
const PERSONAL = /(email|displayName|fiscalId|phoneNumber|validationCode|keyword|searchTerm)$/i;

/** An event's parameters as the analytics and advertising services may have them: their terms forbid personal data. */
export function withoutPersonalParams(params: Record<string, unknown> = {}): Record<string, unknown> {
  return Object.fromEntries(Object.entries(params).filter(([name]) => !PERSONAL.test(name)));
}
