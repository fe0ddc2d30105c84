import { B2bStepActivationCode } from './corporate/B2bStepActivationCode';
import { B2bStepValidationCode } from './corporate/B2bStepValidationCode';
import type { StepScreens } from './flows/WelcomeFlow';
import { PersonalDataBirthdate } from './personal-data/PersonalDataBirthdate';
import { PersonalDataGender } from './personal-data/PersonalDataGender';
import { SignUpStepPhoneCode } from './phone/SignUpStepPhoneCode';
import { SignUpStepPhoneNumber } from './phone/SignUpStepPhoneNumber';
import { ReasonsStepEmotional } from './reasons/ReasonsStepEmotional';
import { SignUpStepFiscalId } from './sign-up/fiscal/SignUpStepFiscalId';
import { SignUpStepEmail } from './sign-up/SignUpStepEmail';
import { SignUpStepName } from './sign-up/SignUpStepName';
import { SignUpStepPassword } from './sign-up/SignUpStepPassword';

/** The page of each step. */
export const stepScreens: StepScreens = {
  fiscalId: SignUpStepFiscalId,
  name: SignUpStepName,
  email: SignUpStepEmail,
  password: SignUpStepPassword,
  activationCode: B2bStepActivationCode,
  validationCode: B2bStepValidationCode,
  phoneNumber: SignUpStepPhoneNumber,
  phoneValidationCode: SignUpStepPhoneCode,
  gender: PersonalDataGender,
  birthdate: PersonalDataBirthdate,
  reasons: ReasonsStepEmotional,
};
