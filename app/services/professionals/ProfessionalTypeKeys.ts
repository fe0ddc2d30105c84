export const ProfessionalTypeKeys = {
  Psychologist: 'psychologist',
  Coach: 'coach',
  Therapist: 'therapist',
  Psychoanalyst: 'psychoanalyst',
  Psychiatrist: 'psychiatrist',
  Nutritionist: 'nutritionist',
} as const;
