export const EnvironmentsNames = {
  Development: 'Development',
  Staging: 'Staging',
  Production: 'Production',
} as const;
