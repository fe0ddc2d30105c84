import { assignErrorToField } from 'app/components/forms/assignErrorToField';
import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';

const FIELDS = ['name', 'email', 'password', 'fiscalId', 'foreignFiscalId'] as const;

export interface RefusedField {
  field: (typeof FIELDS)[number];
  code: string;
}

/** The entry for which the server refused a sign-up. `undefined` for a failure that the user can't correct. */
export function findRefusedField(error: unknown): RefusedField | undefined {
  const code = error instanceof HttpRequestError ? error.json.type || error.json.message : undefined;
  if (!code) return undefined;

  let field: RefusedField['field'] | undefined;
  assignErrorToField('signup', code, (name) => {
    field = FIELDS.find((known) => known === name);
  });
  return field && { field, code };
}
