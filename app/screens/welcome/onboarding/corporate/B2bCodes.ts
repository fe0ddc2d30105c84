/** Each entry has a step of the same name. */
export type B2bField = 'activationCode' | 'validationCode';

export type B2bCodes = Record<B2bField, string>;
