export const MyBenefitsRoutes = {
  Main: 'MyBenefits::main',
} as const;
