import { withoutSecrets } from 'app/platform/withoutSecrets';
import { isRecord } from 'app/utils/isRecord';

const HIDDEN = '[hidden]';

const PERSONAL_FIELD =
  /e-?mail|phone|fiscal|cpf|birth|address|postal|gender|signature|(display|first|last|user|^)name$|(validation|verification|signup)code|^(note|comment|answer|search|body|rawdata)/i;

const BEARER = /(Bearer )\S+/g;
const QUERY_VALUE = /([?&][\w.-]+=)[^&\s]+/g;
const EMAIL = /[\w.+-]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)+/g;
const CPF_OR_PHONE = /\+\d{10,15}\b|\b\d{3}\.?\d{3}\.?\d{3}-?\d{2}\b/g;

/**
 * A copy of a logged value without credentials or personal data, as far as a field's name or a text's form betrays
 * them. It is a safety net: callers still log only ids and counts.
 */
export function redact(value: unknown): unknown {
  return withoutPersonalData(withoutSecrets(value instanceof Error ? String(value) : value));
}

function withoutPersonalData(value: unknown): unknown {
  if (typeof value === 'string') {
    return value
      .replace(BEARER, `$1${HIDDEN}`)
      .replace(QUERY_VALUE, `$1${HIDDEN}`)
      .replace(EMAIL, HIDDEN)
      .replace(CPF_OR_PHONE, HIDDEN);
  }
  if (Array.isArray(value)) return value.map(withoutPersonalData);
  if (!isRecord(value) || value instanceof Date) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      PERSONAL_FIELD.test(name) ? HIDDEN : withoutPersonalData(field),
    ]),
  );
}
