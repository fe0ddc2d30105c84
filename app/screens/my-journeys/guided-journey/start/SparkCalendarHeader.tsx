import report from 'app/assets/images/clipboard.svg';
import circleCheck from 'app/assets/images/success-icon.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image, type ImageSource } from 'app/platform/Image';
import plant from 'app/screens/my-journeys/assets/seedling.svg';
import { WellbeingColors } from 'mobile-ui/colors/WellbeingColors';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import sparkCalendar from '../assets/sparkCalendar.svg';

/** The course of a journey in three steps. */
export function SparkCalendarHeader() {
  const t = useTranslation('GUIDED_JOURNEY_START_JOURNEY_SCREEN.SECOND_STAGE');
  return (
    <View style={styles.header}>
      <Image source={sparkCalendar} resizeMode="contain" style={styles.calendar} />
      <View style={styles.steps}>
        <Step picture={plant} label={t('FIRST_FEAT')} />
        <View style={styles.line} />
        <Step picture={report} label={t('SECOND_FEAT')} />
        <View style={styles.line} />
        <Step picture={circleCheck} label={t('THIRD_FEAT')} />
      </View>
    </View>
  );
}

function Step({ picture, label }: { picture: ImageSource; label: string }) {
  return (
    <View style={styles.step}>
      <View style={styles.box}>
        <Image source={picture} style={styles.picture} />
      </View>
      <Text.Body2 color={WidgetColors.Purple}>{label}</Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: unit(5) },
  calendar: { width: 300, height: 125 },
  steps: { flexDirection: 'row' },
  step: { minWidth: unit(8), alignItems: 'center', gap: unit(1) },
  box: { padding: unit(0.75), borderRadius: unit(1), backgroundColor: WidgetColors.Lavender },
  picture: { width: unit(2.5), height: unit(2.5) },
  line: { width: unit(6), height: 1, marginTop: unit(2), backgroundColor: WellbeingColors.Result.care },
});
