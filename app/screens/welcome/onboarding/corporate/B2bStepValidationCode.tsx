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
import { type CodeAnswer, RADIAL_CODE_OPTIONS } from './RADIAL_CODE_OPTIONS';
import { B2BContentTerms } from './terms/B2BContentTerms';
import { useB2bActivationInput } from './useB2bActivationInput';

export function B2bStepValidationCode() {
  const t = useTranslation('WELCOME.B2B_ACTIVATION.VALIDATION_CODE');
  const { flow, page, input, answer, choose } = useB2bActivationInput(B2bActivationSteps.ValidationCode);
  const { validationField, validationFieldDescription } = flow.subscription?.plan ?? {};
  const kind = validationField === 'email' || validationField === 'fiscalId' ? validationField : 'any';

  function onAnswer(chosen: CodeAnswer) {
    Keyboard.dismiss();
    input.onChangeText('');
    choose(chosen);
  }

  return (
    <CustomKeyboardView
      {...page}
      componentEndScreen={flow.hasTerms && <B2BContentTerms openTerms={flow.openBottomSheet} />}
    >
      <View style={signUpStepStyles.content}>
        <StepHeading title={validationFieldDescription || t(`TITLE.${kind}`)} subtitle={t('SUBTITLE')} />
        <Separator size={unit(3)} />
        <VelmoriTextInput
          {...input}
          label={t('LABEL', { field: t(`FIELD_LABEL.${kind}`) })}
          message={kind === 'any' ? input.message : undefined}
          keyboardType={kind === 'email' ? 'email-address' : 'default'}
          onFocus={() => choose(undefined)}
          testID="validation-code"
        />
        <Separator size={unit(2)} />
        <Radio.Group selected={answer} onValueChange={onAnswer} disableAll={flow.isLoading}>
          <CodeOption value={RADIAL_CODE_OPTIONS.NotKnow} />
        </Radio.Group>
      </View>
    </CustomKeyboardView>
  );
}
