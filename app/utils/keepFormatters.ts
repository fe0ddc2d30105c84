/**
 * On a phone, making a formatter takes hundreds of times longer than writing with it, and a search writes hundreds of
 * times and prices. So each kind is made once.
 */
export function keepFormatters<Options, Formatter>(make: (options: Options) => Formatter) {
  const formatters = new Map<string, Formatter>();
  return (options: Options): Formatter => {
    const kind = JSON.stringify(options);
    const formatter = formatters.get(kind) ?? make(options);
    formatters.set(kind, formatter);
    return formatter;
  };
}
