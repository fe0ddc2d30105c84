export const Gender = {
  CisFemale: 'F',
  TransFemale: 'TF',
  CisMale: 'M',
  TransMale: 'TM',
  NonBinary: 'NB',
  FluidGender: 'FG',
  Others: 'O',
} as const;

export type GenderKey = keyof typeof Gender;
