import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { useTranslation } from 'app/config/translations/useTranslation';
import { SignUpSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { View } from 'react-native';
import { useSaveName } from './useSaveName';
import { useSignUpInput } from './useSignUpInput';

export function SignUpStepName() {
  const t = useTranslation('WELCOME.SIGNUP');
  const { flowContext, goToNextScreen } = useWelcomeOnboarding();
  const { saveName, isUpdating, updatingError } = useSaveName();
  const goOn = flowContext === 'profile' ? saveName : () => goToNextScreen(SignUpSteps.Name);
  const { page, input } = useSignUpInput(SignUpSteps.Name, goOn);

  return (
    <CustomKeyboardView {...page} loading={isUpdating}>
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('NAME.TITLE')} subtitle={t('NAME.SUBTITLE')} />
        <Separator size={unit(3)} />
        <VelmoriTextInput
          {...input}
          label={t('FORM_FIELDS.NAME')}
          // Blanks alone would pass here, only to be refused two pages later with no word about the name.
          onChangeText={(text) => input.onChangeText(text.trimStart())}
          error={updatingError ?? input.error}
          textContentType="name"
          autoCapitalize="words"
          testID="input-name"
        />
      </View>
    </CustomKeyboardView>
  );
}
