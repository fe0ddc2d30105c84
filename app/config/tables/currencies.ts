export const CurrenciesUpperCased = { Brazil: 'BRL' } as const;

/** For a text that places the symbol itself. A whole price is written by `LocaleService.formatPrice`. */
export const CurrenciesSymbols: Record<string, string | undefined> = { BRL: 'R$', EUR: '€', USD: 'US$' };
