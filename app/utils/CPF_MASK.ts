/**
 * Eleven places in groups of three, three, three and two.
 */
export const CPF_MASK = '999.999.999-99';
