/** Keys of the postal-code and fiscal-document providers. */
export const CountryLowerCase = { Brazil: 'br', Portugal: 'pt' } as const;

/** As profiles and carts carry them. */
export const CountryUpperCase = { Brazil: 'BR', Portugal: 'PT' } as const;
