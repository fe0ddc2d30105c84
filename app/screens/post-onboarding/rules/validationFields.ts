import { EMAIL_REGEX } from 'app/config/account/accountFormRules';
import { PostOnboardingTestID as TestID } from 'app/screens/post-onboarding/PostOnboardingTestID';

const FIELDS = {
  email: { texts: 'EMAIL', keyboardType: 'email-address', testID: TestID.EmailInputText },
  fiscalId: { texts: 'FISCAL_ID', keyboardType: 'numeric', testID: TestID.FiscalIdInputText },
  code: { texts: 'CODE', keyboardType: 'default', testID: TestID.CodeInputText },
} as const;

/** How a plan's proof is asked for. Any type that the app does not know is a code. */
export const fieldOf = (type?: string) => FIELDS[type === 'email' || type === 'fiscalId' ? type : 'code'];

/** The key of what is wrong with the value, among the texts of the benefit step; nothing when it can be sent. */
export function validateByField(value: string, type: string | undefined, mask?: string) {
  const { texts } = fieldOf(type);
  if (!value) return `EMPTY_${texts}_ERROR` as const;
  const isWrong =
    (type === 'email' && !EMAIL_REGEX.test(value)) || (type === 'fiscalId' && value.length !== mask?.length);
  return isWrong ? (`${texts}_ERROR` as const) : undefined;
}
