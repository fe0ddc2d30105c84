import { useTranslation } from 'app/config/translations/useTranslation';
import { firstWordOf } from 'app/utils/firstWordOf';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { ReferralCard } from './ReferralCard';

interface ICrossUtilizationModalMiddleProps {
  expertise: string;
  professionalName: string;
  professionalPicture?: string;
  testID?: string;
}

const STEPS = ['ONE', 'TWO', 'THREE', 'FOUR'] as const;

/** Who is recommended, why, and how to go about it. */
export function CrossUtilizationModalMiddle({
  expertise,
  professionalName,
  professionalPicture,
  testID = 'cross-utilization-modal-middle',
}: ICrossUtilizationModalMiddleProps) {
  const t = useTranslation('MEDICAL_REFERRAL.MODAL');
  const words = {
    expertise: expertise.toLowerCase() || t('UNKNOWN_EXPERTISE'),
    professionalName: firstWordOf(professionalName),
  };

  return (
    <View style={styles.body} testID={testID}>
      <ReferralCard
        title={t('CARD.TITLE', words)}
        subtitle={words.professionalName && t('CARD.SUBTITLE', words)}
        pictureUrl={professionalPicture}
      />
      <Text.Body2>{t('TEXT', words)}</Text.Body2>
      <View style={styles.section}>
        <Text.Subtitle3 role="heading">{t('WHY.TITLE', words)}</Text.Subtitle3>
        <Text.Body2>{t('WHY.TEXT', words)}</Text.Body2>
      </View>
      <View style={styles.section}>
        <Text.Subtitle3 role="heading">{t('HOW.TITLE')}</Text.Subtitle3>
        {STEPS.map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={styles.number}>
              <Text.Subhead color={Color.Majorelle[700]}>{index + 1}</Text.Subhead>
            </View>
            <Text.Body2 style={styles.stepText}>{t(`HOW.STEPS.${step}`, words)}</Text.Body2>
          </View>
        ))}
      </View>
      <View>
        <Text.Subhead>{t('FOOTER.TEXT')}</Text.Subhead>
        <Text.Body2 color={Color.Text.MediumGray}>{t('FOOTER.SUBTEXT')}</Text.Body2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: unit(2) },
  section: { gap: unit(1) },
  step: { flexDirection: 'row', alignItems: 'center', gap: unit(1.5) },
  number: {
    width: unit(3),
    height: unit(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(1.5),
    backgroundColor: Color.Majorelle[100],
  },
  stepText: { flex: 1 },
});
