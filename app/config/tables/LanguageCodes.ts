export const LanguageCodes = { Brazil: 'pt-BR' } as const;
