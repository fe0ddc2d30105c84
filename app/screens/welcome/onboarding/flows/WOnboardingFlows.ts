export const WOnboardingFlows = {
  SignUp: 'signUp',
  PersonalData: 'personalData',
  Phone: 'phone',
  B2BActivation: 'b2bActivation',
  ReasonsProfessional: 'reasonsProfessional',
} as const;

export type FlowName = (typeof WOnboardingFlows)[keyof typeof WOnboardingFlows];
