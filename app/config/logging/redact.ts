const HIDDEN = '[hidden]';
const MAX_DEPTH = 4;

const PRIVATE_FIELD =
  /token|password|secret|authorization|signature|e-?mail|phone|fiscal|cpf|birth|address|postal|gender|(display|first|last|user|^)name$|(oob|validation|verification|signup)code|^(note|comment|answer|search|body|rawdata)/i;

const PRIVATE_TEXTS: [pattern: RegExp, replacement: string][] = [
  [/Bearer \S+/g, `Bearer ${HIDDEN}`],
  [/eyJ[\w-]+\.[\w-]+\.[\w-]*/g, HIDDEN],
  [/([?&][\w.-]+=)[^&\s]+/g, `$1${HIDDEN}`],
  [/[\w.+-]{1,64}(@|%40)[\w-]+(\.[\w-]+)+/g, HIDDEN],
  [/\b\d{3}\.?\d{3}\.?\d{3}-?\d{2}\b|\+\d{10,15}\b/g, HIDDEN],
];

/**
 * A copy of a logged value without credentials or personal data, as far as a field's name or a text's form betrays
 * them. It is a safety net: callers still log only ids and counts.
 */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return PRIVATE_TEXTS.reduce((text, [from, to]) => text.replace(from, to), value);
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Error) return redact(`${value.name}: ${value.message}`);
  if (value instanceof Date) return value.toJSON();
  if (depth >= MAX_DEPTH) return '[…]';
  if (Array.isArray(value)) return value.map((entry) => redact(entry, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, PRIVATE_FIELD.test(name) ? HIDDEN : redact(field, depth + 1)]),
  );
}
