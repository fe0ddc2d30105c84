/** Where the service has professionals. */
export const SupportedCountries = { Brazil: 'BR' } as const;
