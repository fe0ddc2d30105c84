import type { WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';

/** 0 is a white page, 1 a page of the brand colour. */
export const AnimatedNavBarStepsBGColor: Record<WelcomeStep, 0 | 1> = {
  fiscalId: 0,
  name: 0,
  email: 0,
  password: 0,
  activationCode: 0,
  validationCode: 0,
  phoneNumber: 0,
  phoneValidationCode: 0,
  gender: 0,
  birthdate: 0,
  reasons: 1,
  finishing: 1,
};
