/** Keys of the postal-code and fiscal-document providers. */
export const CountryLowerCase = { Brazil: 'br', Portugal: 'pt' } as const;

/** The codes in profiles and carts. */
export const CountryUpperCase = { Brazil: 'BR', Portugal: 'PT' } as const;
