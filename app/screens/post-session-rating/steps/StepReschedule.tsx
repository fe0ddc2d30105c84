import { useUserName } from 'app/components/auth/useUserName';
import { ProfessionalPhoto } from 'app/components/professional/ProfessionalPhoto';
import { SheetButton } from 'app/components/session-rating/SheetButton';
import { ThanksPicture } from 'app/components/session-rating/sheetParts';
import { useTranslation } from 'app/config/translations/useTranslation';
import { CompletedButtonActions } from 'app/services/ratings/ratingSteps';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { usePostSessionRatingProvider } from '../ControllerProvider';
import { getFirstName } from '../rules/names';
import { ContainerLayout, type IStepProps } from './ContainerLayout';
import { useWaysForward } from './useWaysForward';

export function StepReschedule({ step, testID = 'Reschedule' }: IStepProps) {
  const t = useTranslation('POST_SESSION_RATING.RESCHEDULE');
  const { professional } = usePostSessionRatingProvider().data;
  const firstName = getFirstName(useUserName());
  const { actions } = useWaysForward();

  return (
    <ContainerLayout step={step}>
      <View style={styles.thanks}>
        <ThanksPicture size={unit(3)} testID={`${testID}-NextSession-image`} />
        <Text.Body1 color={Color.Text.MediumGray} testID={`${testID}-NextSession-Subtitle`}>
          {t('RATING_THANKS')}
        </Text.Body1>
      </View>
      {professional?.avatar ? (
        <View style={styles.avatar}>
          <ProfessionalPhoto imageUrl={professional.avatar} size={unit(11)} />
        </View>
      ) : null}
      <Text.Subtitle1 role="heading" weight="700" style={styles.centred} testID={`${testID}-NextSession-Title`}>
        {t(firstName ? 'TITLE' : 'TITLE_WITHOUT_NAME', { firstName })}
      </Text.Subtitle1>
      <Text.Body1 color={Color.Text.MediumGray} style={styles.centred} testID={`${testID}-NextSession-Subtitle`}>
        {t('SUBTITLE')}
      </Text.Body1>
      <SheetButton
        text={t('BUTTON')}
        size={ButtonSizes.S}
        testID={`${testID}-NextSession-primaryButton`}
        onPress={actions[CompletedButtonActions.ScheduleSession]}
      />
    </ContainerLayout>
  );
}

const styles = StyleSheet.create({
  thanks: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit(1) },
  avatar: { alignSelf: 'center', padding: unit(1), borderRadius: unit(7), backgroundColor: Color.Background[200] },
  centred: { textAlign: 'center' },
});
