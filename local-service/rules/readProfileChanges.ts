import type { AccountProfile } from 'app/services/account/AccountProfile';
import type { Fields } from 'local-service/http/Fields';
import { fiscalIdentity } from './fiscalIdentity';

const GENDERS = ['M', 'F', 'TM', 'TF', 'FG', 'NB', 'O', 'prefer-not-inform'] as const;

const CLEARABLE_TEXTS = [
  'phoneNumber',
  'imageUrl',
  'postalCode',
  'address',
  'addressNumber',
  'addressComplement',
  'neighborhood',
  'city',
  'state',
  'ibgeCode',
] as const;

/** The fields that people may change themselves; ids, e-mail and statistics in the body are passed over. */
export function readProfileChanges(body: Fields): Partial<AccountProfile> {
  const isSent = (name: string) => name in body.values;
  const changes: Partial<AccountProfile> = fiscalIdentity.read(body);
  for (const name of CLEARABLE_TEXTS.filter(isSent)) changes[name] = body.optionalText(name);
  if (isSent('displayName')) changes.displayName = body.text('displayName').trim();
  if (isSent('gender')) changes.gender = body.has('gender') ? body.oneOf('gender', GENDERS) : null;
  if (body.has('birthdate')) changes.birthdate = body.date('birthdate').toISOString();
  if (body.has('country')) changes.country = body.text('country').toUpperCase();
  if (body.has('foreignAddress')) changes.foreignAddress = body.flag('foreignAddress');
  if (body.has('preferredLanguages')) changes.preferredLanguages = body.list('preferredLanguages').map(String);
  return changes;
}
