export const DependentInvitationRoutes = {
  Main: 'DEPENDENT_MAIN',
  Register: 'DEPENDENT_REGISTER',
  Success: 'DEPENDENT_SUCCESS',
} as const;
