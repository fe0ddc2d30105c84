import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ReasonsProfessionalSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { generateStepsTestIds } from 'app/screens/welcome/onboarding/generateStepsTestIds';
import { useStepArrival } from 'app/screens/welcome/onboarding/useStepArrival';
import { useWelcomeOnboarding } from 'app/screens/welcome/onboarding/useWelcomeOnboarding';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ANOTHER_OPTION, NOT_SURE, REASONS_OPTIONS } from './REASONS_OPTIONS';
import { ToggleChipButton } from './ToggleChipButton';

export function ReasonsStepEmotional() {
  const t = useTranslation('WELCOME.REASONS_PROFESSIONAL.REASONS');
  const { reasonsProfessional, canSkipFlow, completeItLater } = useWelcomeOnboarding();
  const { reasons, onSelected, onSubmitReasons, isLoading } = reasonsProfessional;
  useStepArrival(ReasonsProfessionalSteps.Reasons, () => Keyboard.dismiss());

  const hasChosen = reasons.length > 0;
  const chips = [
    ...REASONS_OPTIONS,
    { id: ANOTHER_OPTION, name: t('ANOTHER_OPTION') },
    { id: NOT_SURE, name: t('NOT_SURE') },
  ];

  return (
    <CustomKeyboardView
      btnText={I18n.t(hasChosen ? 'WELCOME.NEXT' : 'UTILS.SKIP')}
      themeColor={hasChosen ? 'dark' : undefined}
      onPress={onSubmitReasons}
      loading={isLoading}
      canSkipFlow={canSkipFlow}
      completeItLater={completeItLater}
      skipText={t('LATER')}
      skipColor={LightThemeColors.White}
      testID={generateStepsTestIds(ReasonsProfessionalSteps.Reasons).container}
    >
      <View style={signUpStepStyles.content}>
        <Separator size={unit(3)} />
        <Text.Headline1 role="heading" style={signUpStepStyles.bigTitleDark}>
          {t('TITLE')}
        </Text.Headline1>
        <Text.Headline4 style={[signUpStepStyles.subtitleLight, styles.subtitle]}>{t('SUBTITLE')}</Text.Headline4>
        <View style={signUpStepStyles.list}>
          {chips.map(({ id, name }) => (
            <ToggleChipButton
              key={id}
              value={id}
              text={name}
              isActive={reasons.includes(id)}
              disabled={isLoading}
              onPress={onSelected}
            />
          ))}
        </View>
      </View>
    </CustomKeyboardView>
  );
}

const styles = StyleSheet.create({ subtitle: { margin: unit(2) } });
