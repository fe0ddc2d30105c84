import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { useTranslation } from 'app/config/translations/useTranslation';
import { B2bActivationSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { unit } from 'mobile-ui/grid/unit';
import { Radio } from 'mobile-ui/inputs/Radio';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { Keyboard, View } from 'react-native';
import { CodeOption } from './CodeOption';
import { Collapsible } from './Collapsible';
import { type CodeAnswer, RADIAL_CODE_OPTIONS } from './RADIAL_CODE_OPTIONS';
import { useB2bActivationInput } from './useB2bActivationInput';

const { Yes, No, NotKnow } = RADIAL_CODE_OPTIONS;

export function B2bStepActivationCode() {
  const t = useTranslation('WELCOME.B2B_ACTIVATION.ACTIVATION_CODE');
  const { flow, page, input, answer, choose } = useB2bActivationInput(B2bActivationSteps.ActivationCode);

  function onAnswer(chosen: CodeAnswer) {
    choose(chosen);
    if (chosen !== Yes) Keyboard.dismiss();
  }

  return (
    <CustomKeyboardView {...page}>
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} />
        <Separator size={unit(2)} />
        <Radio.Group aria-label={t('TITLE')} selected={answer} onValueChange={onAnswer} disableAll={flow.isLoading}>
          <CodeOption value={Yes} />
          <Collapsible isOpen={answer === Yes}>
            <Separator />
            <VelmoriTextInput
              {...input}
              label={t('LABEL')}
              placeholder={t('PLACEHOLDER_INPUT')}
              autoFocus={!input.value}
              testID="activation-code-input"
            />
          </Collapsible>
          <CodeOption value={No} />
          <CodeOption value={NotKnow} />
        </Radio.Group>
      </View>
    </CustomKeyboardView>
  );
}
