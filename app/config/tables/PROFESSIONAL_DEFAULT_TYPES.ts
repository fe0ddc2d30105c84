export const PROFESSIONAL_DEFAULT_TYPES = [
  { key: 'psychologist', name: 'Psicologia' },
  { key: 'coach', name: 'Coach' },
  { key: 'therapist', name: 'Terapeuta' },
  { key: 'psychoanalyst', name: 'Psicanalista' },
  { key: 'psychiatrist', name: 'Psiquiatra' },
  { key: 'nutritionist', name: 'Nutricionista' },
];
