export const StringUtils = {
  /** Upper-cases the first letter of each word, also after a quotation mark or an opening bracket. */
  capitalize(text: string, lowerFirst = false): string {
    const source = lowerFirst ? text.toLowerCase() : text;
    return source.replace(/(?:^|[\s"'([{])[\s"'([{]*\S/gu, (start) => start.toUpperCase());
  },

  /** A number or a text as text; anything else gives the fallback. */
  safeCast<Fallback = undefined>(value: unknown, fallback?: Fallback): string | Fallback {
    return typeof value === 'number' || typeof value === 'string' ? String(value) : (fallback as Fallback);
  },

  /** Fills each `{{name}}`; one without a value becomes empty. */
  template(text: string, params?: Readonly<Record<string, unknown>> | null): string {
    return text.replace(/\{\{(\w*)\}\}/g, (_placeholder, name: string) =>
      params && Object.hasOwn(params, name) ? String(params[name] ?? '') : '',
    );
  },

  toSnakeCase(text: string): string {
    return text.replace(/[A-Z]/g, '_$&').toLowerCase();
  },

  toCamelCase(text: string): string {
    return text.toLowerCase().replace(/[-_]([a-z])/g, (_pair, letter: string) => letter.toUpperCase());
  },
};
