/*
 * Puts the fiscal page together from the state that useWelcomeOnboarding hands out as
 * `signUp.fiscal`. Without a duplicate, the main button submits the entry. With one, that button
 * loses its action, and the card and the footer offer login, recovery or a new account instead.
 */
import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { Environment } from 'app/config/environment/Environment';
import { useTranslation } from 'app/config/translations/useTranslation';
import { SignUpSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { generateStepsTestIds } from 'app/screens/welcome/onboarding/generateStepsTestIds';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { View } from 'react-native';
import { DuplicateFiscalIdSupport } from './DuplicateFiscalIdSupport';
import { FiscalFields } from './FiscalFields';
import { FooterFiscalDuplicate } from './FooterFiscalDuplicate';

/**
 * Built once at module level, as the step never changes.
 */
const testIDs = generateStepsTestIds(SignUpSteps.FiscalId);

export function SignUpStepFiscalId() {
  const t = useTranslation('WELCOME');
  const { signUp, canSkipFlow } = useWelcomeOnboarding();
  // Skipping and creating a new account are the same action here: both call skipFiscalStep, so the
  // sign-up goes on without a fiscal id.
  const { isForeign, duplicate, canSubmit, checkFiscalLoading, onSubmit, skipFiscalStep } = signUp.fiscal;
  // One value picks the heading and is passed to the card and the footer, which keeps texts,
  // trackers and recovery params in the same mode.
  const type = isForeign ? 'FOREIGN_FISCAL_ID' : 'FISCAL_ID';

  return (
    <CustomKeyboardView
      testID={testIDs.container}
      btnText={t('NEXT')}
      onPress={duplicate ? undefined : onSubmit}
      disabled={!canSubmit}
      loading={checkFiscalLoading}
      canSkipFlow={canSkipFlow}
      // Testers have no supply of free CPFs.
      forceSkipEnabled={(Environment.isDev() || Environment.isStaging()) && !duplicate}
      onPressSkip={skipFiscalStep}
    >
      <View style={signUpStepStyles.content}>
        <StepHeading title={t(`FISCAL.${type}.TITLE`)} subtitle={t(`FISCAL.${type}.SUBTITLE`)} />
        <FiscalFields fiscal={signUp.fiscal} inputTestID={testIDs.input} />
        {duplicate && <DuplicateFiscalIdSupport type={type} accountEmail={duplicate.accountEmail} />}
      </View>
      {duplicate && <FooterFiscalDuplicate type={type} duplicate={duplicate} onCreateNewAccount={skipFiscalStep} />}
    </CustomKeyboardView>
  );
}
