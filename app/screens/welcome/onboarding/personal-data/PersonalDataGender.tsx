import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { GENDER_OPTIONS } from 'app/config/account/GENDER_OPTIONS';
import { useTranslation } from 'app/config/translations/useTranslation';
import { PersonalDataSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { useStepArrival } from 'app/screens/welcome/onboarding/useStepArrival';
import { unit } from 'mobile-ui/grid/unit';
import { FormErrorTextMessage } from 'mobile-ui/inputs/FormErrorTextMessage';
import { Radio } from 'mobile-ui/inputs/Radio';
import { Keyboard, View } from 'react-native';
import { usePersonalDataInput } from './usePersonalDataInput';

const OPTIONS = [
  [GENDER_OPTIONS.MALE, 'CISGENDER_MAN'],
  [GENDER_OPTIONS.FEMALE, 'CISGENDER_WOMAN'],
  [GENDER_OPTIONS.TRANS_MAN, 'TRANS_MAN'],
  [GENDER_OPTIONS.TRANS_WOMAN, 'TRANS_WOMAN'],
  [GENDER_OPTIONS.NON_BINARY, 'NON_BINARY'],
  [GENDER_OPTIONS.FLUID_GENDER, 'FLUID_GENDER'],
  [GENDER_OPTIONS.OTHERS, 'OTHERS'],
  [GENDER_OPTIONS.PREFER_NOT_INFORM, 'PREFER_NOT_INFORM'],
] as const;

export function PersonalDataGender() {
  const t = useTranslation('WELCOME.PERSONAL_DATA.GENDER');
  const { gender, setGender, isLoading, saveError, page, testIDs } = usePersonalDataInput(PersonalDataSteps.Gender);
  useStepArrival(PersonalDataSteps.Gender, () => Keyboard.dismiss());

  return (
    <CustomKeyboardView {...page} disabled={!gender} testID={testIDs.input}>
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} subtitle={t('SUBTITLE')} />
        <Separator size={unit(2)} />
        {saveError && <FormErrorTextMessage message={saveError} />}
        <Radio.Group selected={gender} onValueChange={setGender} disableAll={isLoading} aria-label={t('TITLE')}>
          {OPTIONS.map(([code, key]) => (
            <Radio.Button key={code} value={code} label={t(key)} testID={t(key)} />
          ))}
        </Radio.Group>
      </View>
    </CustomKeyboardView>
  );
}
