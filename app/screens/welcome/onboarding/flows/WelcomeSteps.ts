export const SignUpSteps = { FiscalId: 'fiscalId', Name: 'name', Email: 'email', Password: 'password' } as const;
export const B2bActivationSteps = { ActivationCode: 'activationCode', ValidationCode: 'validationCode' } as const;
export const PhoneSteps = { PhoneNumber: 'phoneNumber', PhoneValidationCode: 'phoneValidationCode' } as const;
export const PersonalDataSteps = { Gender: 'gender', Birthdate: 'birthdate' } as const;
export const ReasonsProfessionalSteps = { Reasons: 'reasons' } as const;
const CompleteOnboardSteps = { Finishing: 'finishing' } as const;

export const WelcomeSteps = {
  ...SignUpSteps,
  ...B2bActivationSteps,
  ...PhoneSteps,
  ...PersonalDataSteps,
  ...ReasonsProfessionalSteps,
  ...CompleteOnboardSteps,
} as const;

export type WelcomeStep = (typeof WelcomeSteps)[keyof typeof WelcomeSteps];
