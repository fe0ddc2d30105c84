export const GENDER_OPTIONS = {
  MALE: 'M',
  FEMALE: 'F',
  TRANS_MAN: 'TM',
  TRANS_WOMAN: 'TF',
  FLUID_GENDER: 'FG',
  NON_BINARY: 'NB',
  OTHERS: 'O',
  /** In a filter: any gender. */
  ALL: 'all',
  /** Sign-up sends no gender for this one. */
  PREFER_NOT_INFORM: 'prefer-not-inform',
} as const;

export type Gender = (typeof GENDER_OPTIONS)[keyof typeof GENDER_OPTIONS];
